export {
  type AnalyticsFetcher,
  destroy,
  init,
  sendEventsForce,
  sendEventsForceAsync,
  setFetcherContext,
} from './eventQueue';
export { registerEvent } from './registerEvent';
export { useAnalyticsIsReady } from './useAnalyticsIsReady';
