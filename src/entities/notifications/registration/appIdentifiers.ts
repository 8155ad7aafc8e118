// Identifies the app to the services that send notifications.
import { Platform } from 'react-native';
import { APP_VER } from '@core/app-info';
import { appVersion } from '@platform/device';

export const APP_NAME_FOR_NOTIFICATIONS = Platform.OS === 'ios' ? '1' : '2';

/** Browsers have no native version. */
export const APP_NATIVE_VERSION = appVersion.app ?? APP_VER;
