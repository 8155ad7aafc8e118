export { createUserSettingsStack } from './createUserSettingsStack';
export { ChangeEmailStack } from './email/ChangeEmailStack';
export { UserSettingsHomeScreen } from './home/UserSettingsHomeScreen';
