import { bottomSheetOptions, type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { GenderSelectScreen } from './edit/GenderSelectScreen';
import { ChangeEmailStack } from './email/ChangeEmailStack';
import { NotificationsPermission } from './notifications/NotificationsPermission';
import { ChangePhoneScreen } from './phone/ChangePhoneScreen';
import { UserSettingsStackScreen } from './UserSettingsStackScreen';

const { CHANGE_EMAIL, CHANGE_PHONE, GENDER_SELECT, NOTIFICATIONS_PERMISSION, STACK } = SCREENS.USER_SETTINGS;
/** These screens are on top of the settings. */
const stackable = subScreenOptions({ scaleInterpolationOptions: { isPreviousStackable: true } });

/** The customer's settings, and the sheets on top of them. */
export const createUserSettingsStack = (Stack: RootNavigator) => (
  <>
    <Stack.Screen name={STACK} getComponent={() => UserSettingsStackScreen} options={subScreenOptions()} />
    <Stack.Screen name={CHANGE_EMAIL} getComponent={() => ChangeEmailStack} options={stackable} />
    <Stack.Screen
      name={NOTIFICATIONS_PERMISSION}
      getComponent={() => NotificationsPermission}
      options={stackable}
    />
    <Stack.Screen name={CHANGE_PHONE} getComponent={() => ChangePhoneScreen} options={stackable} />
    <Stack.Screen name={GENDER_SELECT} getComponent={() => GenderSelectScreen} options={bottomSheetOptions} />
  </>
);
