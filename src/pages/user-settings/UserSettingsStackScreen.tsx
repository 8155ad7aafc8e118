import { useState } from 'react';
import {
  createNavigatorWithErrorBoundary,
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
  [USER_SETTINGS_SCREENS.CLIENT_PROFILE, () => ClientProfileScreen],
  [USER_SETTINGS_SCREENS.CLIENT_PROFILE_EDIT, () => ClientProfileEditScreen],
  [USER_SETTINGS_SCREENS.NOTIFICATIONS, () => NotificationsScreen],
  [USER_SETTINGS_SCREENS.ORDERS_LIST, () => OrdersScreen],
  [USER_SETTINGS_SCREENS.ABOUT_APP, () => AboutApplicationScreen],
] as const;

/** The settings' menu, and the pages behind it. */
export function UserSettingsStackScreen() {
  const [Stack] = useState(createNavigatorWithErrorBoundary);
  return (
    <Stack.Navigator
      id={USER_SETTINGS_STACK_ID}
      initialRouteName={USER_SETTINGS_SCREENS.HOME}
      detachInactiveScreens={false}
      screenOptions={{ detachPreviousScreen: false }}
    >
      <Stack.Screen
        name={USER_SETTINGS_SCREENS.HOME}
        getComponent={() => UserSettingsHomeScreen}
        options={{ headerShown: false }}
      />
      {pages.map(([name, getComponent]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} options={slideSubScreenOptions} />
      ))}
    </Stack.Navigator>
  );
}
