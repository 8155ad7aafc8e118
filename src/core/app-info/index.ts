/** The app's name in requests, logs and on the About screen. */
export const APP_NAME = 'VELTO-X';
/**
 * An update raises the last number. A release for the app stores ends in 0, and also changes `version` in app.json:
 * phones only install updates made for the version they have.
 */
export const APP_VER = '2.4.0';
export const IS_APP_STORE_VERSION = APP_VER.endsWith('.0');
