export { type AccountQueries, fetchOnce, getAccountQueries, setAccountQueries } from './accountQueries';
export { logger } from './appLogger';
export { attempt } from './attempt';
export { appIdFetcher, baseFetcher, routeFetcher } from './contextFetchers';
export { maskLinks } from './plainData';
export {
  addSerializers,
  destroy,
  init,
  plainLogger,
  sendLogsForce,
  setCallbacks,
  setLoggerFetcherContext,
  setLoggerIndex,
} from './plainLogger';
export type { FetcherContext, LogData, LogFetcher, Logger } from './types';
