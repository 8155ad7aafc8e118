import { appIdFetcher, baseFetcher, routeFetcher } from './contextFetchers';
import { plainLogger } from './plainLogger';
import type { Logger } from './types';

const withContext =
  (log: Logger['info']): Logger['info'] =>
  (data, message, fetchers = []) =>
    log(data, message, [...fetchers, appIdFetcher, baseFetcher, routeFetcher]);

/** Adds the app, device, customer, location and screen to each entry. */
export const logger: Logger = {
  trace: withContext(plainLogger.trace),
  debug: withContext(plainLogger.debug),
  info: withContext(plainLogger.info),
  warn: withContext(plainLogger.warn),
  error: withContext(plainLogger.error),
  fatal: withContext(plainLogger.fatal),
};
