export { getAdvertisingIDs } from './advertisingIds';
export { getAppsFlyerUid } from './attributionUid';
