type Routes = { index?: number; routes: readonly { key?: string; name: string }[] };

/** The names of a navigator's own routes, from bottom to top. */
export const getPreviousRouteNames = (state: Routes | undefined): string[] =>
  state?.routes.map(({ name }) => name) ?? [];

/** The key of the route that a navigator shows. */
export const getCurrentRouteKey = (state: Routes | undefined): string | null =>
  state?.routes[state.index ?? state.routes.length - 1]?.key ?? null;
