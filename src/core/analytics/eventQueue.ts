import { getApiConfig } from '@core/endpoints';
import { type FetcherContext, type Logger, plainLogger } from '@core/logger';
import {
  createQueue,
  type Fetcher,
  gatherFields,
  logSender,
  promisifyStore,
  tryRepeatedly,
} from '@core/queue';
import { whenIdle } from '@platform/idle';
import { openStorage } from '@platform/storage';
import { isUselessError } from '../network/errors';

export type AnalyticsEvent = {
  event_name: string;
  event_data?: object;
  /** When the event was registered, in milliseconds. */
  event_datetime: number;
  event_scheme?: string;
};

/** Adds fields to an event's data after it is registered. */
export type AnalyticsFetcher = Fetcher<FetcherContext, object>;

let fetcherContext: FetcherContext = {};

export const setFetcherContext = (context: FetcherContext): FetcherContext => (fetcherContext = context);

/** Logs to the console until `init` provides the app's logger. */
const ownLogger: Logger = {
  debug: (...entry) => console.debug(...entry),
  info: (...entry) => console.info(...entry),
  trace: (...entry) => console.trace(...entry),
  error: (...entry) => console.error(...entry),
  warn: (...entry) => console.warn(...entry),
  fatal: (...entry) => console.error(...entry),
};

const queue = createQueue<AnalyticsEvent>({
  request: sendEvents,
  persistStorage: openStorage('analytic_db'),
  batchSize: 20,
  interval: 10_000,
  logPrefix: 'analytic',
  serializer: serialize,
});

export const { canRegisterItem, destroy } = queue;

export function init(logger: Logger): void {
  Object.assign(ownLogger, logger);
  queue.init();
}

function serialize(event: AnalyticsEvent): string {
  try {
    return JSON.stringify(event);
  } catch (error) {
    console.warn('Analytic serialize event [', event.event_name, '] error:', error);
    return JSON.stringify({ event_name: event.event_name });
  }
}

async function sendEvents(batch: AnalyticsEvent[]): Promise<void> {
  const { analyticsEndpoint } = await getApiConfig();
  const buildBody = (events: AnalyticsEvent[]) => JSON.stringify({ events, client_sent_time: Date.now() });
  try {
    await logSender(analyticsEndpoint, batch, buildBody);
  } catch (error) {
    // Otherwise there would be an entry every few seconds while offline, crowding everything else out of the log.
    if (!isUselessError(error)) plainLogger.warn({ error }, `[sendEvents] ${(error as Error).message}`);
    throw error;
  }
}

type RetryOptions = { timeout?: number; attempts?: number; factor?: number };

export const retry = (
  fetcher: () => Promise<object>,
  { timeout = 10_000, attempts = 5, factor = 2 }: RetryOptions = {},
): Promise<object> =>
  tryRepeatedly(fetcher, {
    attempts,
    pause: (left) => (left > 0 ? timeout / factor ** left : 0),
    giveUp: () =>
      ownLogger.error(
        { tags: ['#analytics'], event: { action: 'retriesLeft' } },
        'Analytics retry has failed and returned empty data',
      ),
  });

async function fetchData(fetchers: AnalyticsFetcher[]): Promise<Partial<AnalyticsEvent> | undefined> {
  const data = await gatherFields(fetchers, fetcherContext, { owner: 'analytics', retry });
  return data && { event_data: data };
}

/**
 * Events that aren't stored yet. Gathering their data and storing them takes longer than a frame, and would make a
 * scrolling list stutter.
 */
const waiting: Parameters<typeof queue.registerItem>[0][] = [];
const storeWaiting = () => waiting.splice(0).forEach(queue.registerItem);

export function queueEvent(event: AnalyticsEvent, fetchers: AnalyticsFetcher[]): void {
  if (!queue.isReady.get()) return;
  waiting.push({ item: event, onSaved: () => fetchData(fetchers) });
  if (waiting.length === 1) whenIdle(storeWaiting);
}

export function sendEventsForce(): void {
  storeWaiting();
  queue.sendItemsForce();
}

/** For code that is about to leave the app. Resolves once everything has been sent or has failed. */
export async function sendEventsForceAsync(): Promise<void> {
  storeWaiting();
  await promisifyStore(queue.saveInProgress, (isSaving) => !isSaving);
  queue.sendItemsForce();
  await promisifyStore(queue.finishSent, (isSent) => isSent);
}
