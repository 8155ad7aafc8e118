import type { SCREENS, USER_SETTINGS_SCREENS } from './screens';

type ValueOf<Table> = Table extends unknown ? Table[keyof Table] : never;

/** A screen of the app. */
export type ScreenName = ValueOf<ValueOf<typeof SCREENS>> | ValueOf<typeof USER_SETTINGS_SCREENS>;
/** A sheet that a widget adds while it is mounted. `useTimeStampedName` creates its name. */
export type SheetName = `${string}_${number}`;
export type RouteName = ScreenName | SheetName;

/**
 * The parameters of each screen. Declare them in the module that owns their type:
 *
 *     declare module '@libs/navigation/routeParams' {
 *       interface RouteParams { [SCREENS.ORDER.CHAT]: OrderChatRouteParams }
 *     }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- modules add their routes
export interface RouteParams {}

/** Routes without declared parameters, and widgets' sheets, accept any object. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

/** Every route with its parameters, in the form React Navigation needs. */
export type Routes = { [Name in RouteName]: ParamsOf<Name> };

declare global {
  // oxlint-disable-next-line typescript/no-namespace -- React Navigation looks for it here
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}

/** Parameters can be omitted if there are none, or if all are optional. */
export type GivenParams<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
