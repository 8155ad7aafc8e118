import { logger } from '@core/logger';
import { attribution } from '@platform/attribution';
import { keyValue } from '@platform/storage';

const APPSFLYER_UID_STORAGE_KEY = 'velto_x_appslyer_uid';

const setAppsFlyerUid = (uid: string) => keyValue.set(APPSFLYER_UID_STORAGE_KEY, uid);

/** This installation's attribution ID, or an empty string if there is no attribution SDK. */
export async function getAppsFlyerUid(): Promise<string> {
  try {
    const stored = await keyValue.get(APPSFLYER_UID_STORAGE_KEY);
    if (stored) return stored;
    const uid = await attribution.getUid();
    if (!uid) return '';
    await setAppsFlyerUid(uid);
    return uid;
  } catch (error) {
    logger.warn({ error, tags: ['appsflyer'], event: { action: 'getAppsFlyerUid' } }, 'getAppsFlyerUid');
    return '';
  }
}
