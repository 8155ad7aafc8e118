/**
 * The parameters of each route. Every screen declares its own, in its own file:
 *
 *     declare module '@libs/navigation/routeParams' {
 *       interface RouteParams { 'orders/chat': OrderChatRouteParams }
 *     }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the screens
export interface RouteParams {}

/** Sheets that widgets add at run time are not listed above. They take any object. */
export type ParamsOf<Name extends string> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

/** Parameters may be left out if the route has none, or only optional ones. */
export type GivenParams<Name extends string> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
