/** The app's name in requests, logs and on the About screen. */
export const APP_NAME = 'VELTO-X';
export const APP_VER = '2.4.0';
/** Only versions released in the app stores end in 0. */
export const IS_APP_STORE_VERSION = APP_VER.endsWith('.0');
