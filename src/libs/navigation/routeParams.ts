import type { SCREENS, USER_SETTINGS_SCREENS } from './screens';

type ValueOf<Table> = Table extends unknown ? Table[keyof Table] : never;

/** A screen of the app. */
export type ScreenName = ValueOf<ValueOf<typeof SCREENS>> | ValueOf<typeof USER_SETTINGS_SCREENS>;
/** A sheet that a widget adds while it is mounted. `useTimeStampedName` makes its name. */
export type SheetName = `${string}_${number}`;
export type RouteName = ScreenName | SheetName;

/**
 * The parameters of each screen, declared by the room that owns their type:
 *
 *     declare module '@libs/navigation/routeParams' {
 *       interface RouteParams { [SCREENS.ORDER.CHAT]: OrderChatRouteParams }
 *     }
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the rooms
export interface RouteParams {}

/** Until somebody declares them, and for the sheets of widgets, any object will do. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

/** What React Navigation wants to know: every route with its parameters. */
export type Routes = { [Name in RouteName]: ParamsOf<Name> };

declare global {
  // oxlint-disable-next-line typescript/no-namespace -- React Navigation looks for it here
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}

/** Parameters may be left out if the route has none, or only optional ones. */
export type GivenParams<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
