/** How the app names itself to the server, in the logs and on the "About" screen. */
const appInfo = { name: 'VELTO-X', ver: '2.4.0' };

export const APP_NAME = appInfo.name;
export const APP_VER = appInfo.ver;
/** Only versions for the app stores end in 0. */
export const IS_APP_STORE_VERSION = APP_VER.endsWith('.0');
