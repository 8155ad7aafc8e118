import { useState } from 'react';
import {
  createNavigatorWithErrorBoundary,
  slideScreenOptions,
  slideSubScreenOptions,
  USER_SETTINGS_SCREENS,
  USER_SETTINGS_STACK_ID,
} from '@libs/navigation';
import { AboutApplicationScreen } from './about/AboutApplicationScreen';
import { ClientProfileEditScreen } from './edit/ClientProfileEditScreen';
import { UserSettingsHomeScreen } from './home/UserSettingsHomeScreen';
import { NotificationsScreen } from './notifications/NotificationsScreen';
import { OrdersScreen } from './orders/OrdersScreen';
import { ClientProfileScreen } from './preview/ClientProfileScreen';

const pages = [
  [USER_SETTINGS_SCREENS.HOME, () => UserSettingsHomeScreen, { headerShown: false }],
  [USER_SETTINGS_SCREENS.CLIENT_PROFILE, () => ClientProfileScreen, slideSubScreenOptions],
  [USER_SETTINGS_SCREENS.CLIENT_PROFILE_EDIT, () => ClientProfileEditScreen, slideSubScreenOptions],
  [USER_SETTINGS_SCREENS.NOTIFICATIONS, () => NotificationsScreen, slideScreenOptions],
  [USER_SETTINGS_SCREENS.ORDERS_LIST, () => OrdersScreen, slideSubScreenOptions],
  [USER_SETTINGS_SCREENS.ABOUT_APP, () => AboutApplicationScreen, slideSubScreenOptions],
] as const;

/** The settings menu and its pages. */
export function UserSettingsStackScreen() {
  const [Stack] = useState(createNavigatorWithErrorBoundary);
  return (
    <Stack.Navigator
      id={USER_SETTINGS_STACK_ID}
      initialRouteName={USER_SETTINGS_SCREENS.HOME}
      detachInactiveScreens={false}
      screenOptions={{ detachPreviousScreen: false }}
    >
      {pages.map(([name, getComponent, options]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} options={options} />
      ))}
    </Stack.Navigator>
  );
}
