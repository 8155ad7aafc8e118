import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteName, Routes } from './routeParams';
import type { ROOT_STACK_ID, USER_SETTINGS_STACK_ID } from './screens';

/** A screen's own navigation. It does not ignore double taps: that of `useVeltoNavigation` does. */
export type Navigation<Name extends RouteName = RouteName> = StackNavigationProp<
  Routes,
  Name,
  typeof ROOT_STACK_ID | typeof USER_SETTINGS_STACK_ID
>;

export type ScreenProps<Name extends RouteName = RouteName> = { navigation: Navigation<Name> };
