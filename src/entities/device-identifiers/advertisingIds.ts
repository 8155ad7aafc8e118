import { Platform } from 'react-native';
import { logger } from '@core/logger';
import { tracking } from '@platform/tracking';
import { getAppsFlyerUid } from './attributionUid';

const MAX_ATTEMPTS = 3;

let knownId: string | null = null;
let isTrackingLimited = false;

const warn = (error: unknown) =>
  logger.warn(
    {
      error,
      tags: ['idfa'],
      event: { action: 'getPlatformSpecificAdvertId' },
      msgData: { platform: Platform.OS },
    },
    'getPlatformSpecificAdvertId',
  );

/** Null if the customer doesn't allow tracking. On iOS, a change only applies after the app restarts. */
export async function getPlatformSpecificAdvertId(attempt = 0): Promise<string | null> {
  if (Platform.OS === 'ios' && isTrackingLimited) return null;
  if (knownId) return knownId;
  try {
    const id = tracking.getAdvertisingId();
    if (id === null) isTrackingLimited = true;
    else if (id) knownId = id;
    else warn(new Error('Could not get advertising ID for unknown reason'));
    return knownId;
  } catch (error) {
    if (attempt + 1 >= MAX_ATTEMPTS) return null;
    warn(error);
    return getPlatformSpecificAdvertId(attempt + 1);
  }
}

/** The IDs that advertisers use for this phone. Missing ones are empty. */
export async function getAdvertisingIDs() {
  const id = (await getPlatformSpecificAdvertId()) ?? '';
  const isIos = Platform.OS === 'ios';
  return {
    idfa: isIos ? id : '',
    advertisingId: isIos ? '' : id,
    appsflyerId: await getAppsFlyerUid(),
  };
}
