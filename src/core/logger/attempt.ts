import { logger } from './appLogger';
import type { LogData, LogFetcher } from './types';

/** For work the app can do without: a failure is only logged, and the result is null. */
export async function attempt<Result>(
  work: () => Result | Promise<Result>,
  data: LogData,
  message: string,
  ...fetchers: [LogFetcher[]?]
): Promise<Result | null> {
  try {
    return await work();
  } catch (error) {
    logger.error({ error, ...data }, message, ...fetchers);
    return null;
  }
}
