export { createUserSettingsStack } from './createUserSettingsStack';
