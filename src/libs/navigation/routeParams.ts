/**
 * What each route takes, by its name. Every screen adds its own line where it is written:
 *
 *     declare module '@libs/navigation/routeParams' {
 *       interface RouteParams { 'orders/chat': OrderChatRouteParams }
 *     }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the screens
export interface RouteParams {}

/** Sheets that a widget adds while it is mounted have names that nobody knows beforehand: these take any record. */
export type ParamsOf<Name extends string> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

/** Parameters may be left out where the route takes none, or none that it needs. */
export type GivenParams<Name extends string> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
