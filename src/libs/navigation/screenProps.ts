import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteName, Routes } from './routeParams';
import type { ROOT_STACK_ID, USER_SETTINGS_STACK_ID } from './screens';

type StackId = typeof ROOT_STACK_ID | typeof USER_SETTINGS_STACK_ID;

/** React Navigation's own type lets a parent open any route name. */
type Parents = { getParent: (id?: StackId) => Navigation | undefined };

/** A screen's own navigation. Unlike `useVeltoNavigation`, it doesn't ignore double taps. */
export type Navigation<Name extends RouteName = RouteName> = Parents &
  StackNavigationProp<Routes, Name, StackId>;

export type ScreenProps<Name extends RouteName = RouteName> = { navigation: Navigation<Name> };
