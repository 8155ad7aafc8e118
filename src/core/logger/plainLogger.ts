// A logger whose entries only contain what the caller passes.
import { getApiConfig } from '@core/endpoints';
import { createQueue, gatherFields, logSender, type QueueCallbacks, tryRepeatedly } from '@core/queue';
import { openStorage } from '@platform/storage';
import { errorSerializer, maskLinks, toPlainData } from './plainData';
import type { FetcherContext, LogData, LogEntry, LogFetcher, Logger } from './types';

const LEVELS = { TRACE: 10, DEBUG: 20, INFO: 30, WARN: 40, ERROR: 50, FATAL: 60 };

let logIndex = 'velto-x-logs';
let fetcherContext: FetcherContext = {};
const loggerCallbacks: QueueCallbacks = { onError: (error) => console.error(error) };
const serializers = new Map<string, (value: unknown) => unknown>([['error', errorSerializer]]);

export function setLoggerIndex(name: string): void {
  logIndex = name;
}

export const setLoggerFetcherContext = (context: FetcherContext): FetcherContext =>
  (fetcherContext = context);

export const setCallbacks = (callbacks: Partial<QueueCallbacks>): QueueCallbacks =>
  Object.assign(loggerCallbacks, callbacks);

/** Adds serializers, keyed by the field they apply to. */
export function addSerializers(added: Record<string, (value: unknown) => unknown>): void {
  for (const [field, serializer] of Object.entries(added)) serializers.set(field, serializer);
}

/** This calls the host's code. If that fails too, logging must continue. */
function reportLoss(error: unknown): void {
  try {
    loggerCallbacks.onError(error);
  } catch (failure) {
    console.warn('Nobody could be told of a lost log entry:', failure);
  }
}

const queue = createQueue<LogEntry>({
  request: sendLogs,
  persistStorage: openStorage('logger_db'),
  batchSize: 20,
  interval: 10_000,
  logPrefix: 'logger',
  callbacks: { onError: reportLoss },
  serializer: (entry) => JSON.stringify(entry), // it is plain data already
});

export const { init, destroy, sendItemsForce: sendLogsForce } = queue;

async function sendLogs(batch: LogEntry[]): Promise<void> {
  const { logEndpoint } = await getApiConfig();
  const url = `${logEndpoint}/?indexName=${logIndex}&time=${Date.now()}`;
  try {
    await logSender(url, batch, (entries) => JSON.stringify(entries));
  } catch (error) {
    console.warn(`[sendLogs] ${(error as Error).message}`);
    throw error;
  }
}

type RetryOptions = { maxTimeout?: number; attempts?: number; factor?: number };

export const retry = (
  fetcher: () => Promise<object>,
  { maxTimeout = 10_000, attempts = 5, factor = 2 }: RetryOptions = {},
): Promise<object> =>
  tryRepeatedly(fetcher, {
    attempts,
    pause: (left) => maxTimeout / factor ** left,
    giveUp: () => console.error('Logger retry has failed and returned empty data'),
  });

async function fetchData(fetchers: LogFetcher[]): Promise<Partial<LogEntry> | undefined> {
  const data = await gatherFields(fetchers, fetcherContext, { owner: 'logger', retry });
  return data && { data: toPlainData(data) as LogData };
}

function serialize(data: LogData): LogData {
  try {
    const fields = Object.entries(data).map(([name, value]) => [
      name,
      value === undefined ? value : (serializers.get(name)?.(value) ?? value),
    ]);
    return toPlainData(Object.fromEntries(fields)) as LogData;
  } catch (error) {
    console.warn('Logger serialize error:', error);
    const errorMessage = error instanceof Error ? error.message : String(error);
    return { msgData: { error: 'Logger serialize error (data will miss)', errorMessage } };
  }
}

const logAt =
  (level: number): Logger['info'] =>
  (given, text, fetchers = []) => {
    const time = Date.now();
    const message = maskLinks(text);
    // These levels log whole responses with customers' names and addresses, so phones neither print nor copy them.
    if (!__DEV__ && level < LEVELS.INFO) {
      console.log(message);
      return;
    }
    const data = serialize(given);
    const shown = __DEV__ ? data : JSON.stringify(data); // formatting a record is slow on phones
    if (level >= LEVELS.WARN) console.warn(message, shown);
    else console.log(message, shown);
    if (level < LEVELS.INFO) return;
    const entry: LogEntry = { data, message, level, time };
    if (queue.isReady.get()) queue.registerItem({ item: entry, onSaved: () => fetchData(fetchers) });
    else reportLoss(new Error(`Logger is not ready. Skipped event: ${JSON.stringify(entry)}`));
  };

export const plainLogger: Logger = {
  trace: logAt(LEVELS.TRACE),
  debug: logAt(LEVELS.DEBUG),
  info: logAt(LEVELS.INFO),
  warn: logAt(LEVELS.WARN),
  error: logAt(LEVELS.ERROR),
  fatal: logAt(LEVELS.FATAL),
};
