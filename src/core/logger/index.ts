export { type AccountQueries, fetchOnce, getAccountQueries, setAccountQueries } from './accountQueries';
export { logger } from './appLogger';
export { appIdFetcher, baseFetcher, routeFetcher } from './contextFetchers';
export { maskLinks } from './plainData';
export {
  addSerializers,
  destroy,
  init,
  logger as plainLogger,
  sendLogsForce,
  setCallbacks,
  setLoggerFetcherContext,
  setLoggerIndex,
} from './plainLogger';
export type { FetcherContext, LogData, LogFetcher, Logger } from './types';
