export { getAdvertisingIDs, getPlatformSpecificAdvertId } from './advertisingIds';
export { getAppsFlyerUid } from './attributionUid';
