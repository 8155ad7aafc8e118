// How the service of marketing notifications knows this device.
import { logger } from '@core/logger';
import { md5Hex } from '@core/md5';
import { keyValue } from '@platform/storage';

const APPSFLYER_UID_STORAGE_KEY = 'velto_x_appslyer_uid';

/** Shows the service that a request comes from the app. Never show or log it; its hash may be seen. */
export const pushSenderKey = process.env.EXPO_PUBLIC_PUSHSENDER_KEY ?? '';

export const generatePushsenderHash = (uid: string, key: string): string => md5Hex(uid + key);

/** The attribution uid of this installation, or an empty text. */
export async function getAppsFlyerUid(): Promise<string> {
  try {
    return (await keyValue.get(APPSFLYER_UID_STORAGE_KEY)) ?? '';
  } catch (error) {
    logger.warn({ error, tags: ['appsflyer'], event: { action: 'getAppsFlyerUid' } }, 'getAppsFlyerUid');
    return '';
  }
}
