import { QueryClient } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { APP_VER } from '@core/app-info';
import { type AccountQueries, type Logger, setAccountQueries } from '@core/logger';
import { monitoring } from '@platform/monitoring';
import type { AnalyticsEvent } from './eventQueue';
import {
  destroy,
  init,
  registerEvent,
  sendEventsForce,
  sendEventsForceAsync,
  setFetcherContext,
  useAnalyticsIsReady,
} from '.';

const now = 1_700_000_000_000;
const log = vi.fn();
const logger: Logger = { trace: log, debug: log, info: log, warn: log, error: log, fatal: log };
type Batch = { events: AnalyticsEvent[]; client_sent_time: number };
let batches: Batch[];
let status: number;

beforeEach(() => {
  vi.useFakeTimers({ now });
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  log.mockClear();
  batches = [];
  status = 200;
  vi.stubGlobal('fetch', async (url: string, { body }: { body: string }) => {
    expect(url).toMatch(/\/brel\/v2\/analytics$/);
    if (!status) throw new TypeError('No network');
    if (status === 200) batches.push(JSON.parse(body) as Batch);
    return new Response(null, { status });
  });
  setFetcherContext({ queryClient: new QueryClient() });
});
afterEach(() => {
  destroy();
  setAccountQueries(undefined);
  setFetcherContext({});
  vi.useRealTimers();
});

async function takeSent(): Promise<AnalyticsEvent[]> {
  sendEventsForce();
  await vi.advanceTimersByTimeAsync(0);
  return batches.splice(0).flatMap(({ events }) => events);
}

it('hands an event to the monitoring kit without empty values, and keeps all but secrets of links', async () => {
  const event = vi.spyOn(monitoring, 'event');
  registerEvent('early'); // there is no queue yet
  init(logger);
  const payload = { a: null, b: { c: undefined, d: 1, f: { g: null } }, e: [null], link: '/add/?hsh=h' };
  registerEvent('shown', payload, [async () => ({ kk_id: 'of the fetcher', platform: 'of the fetcher' })], {
    scheme: 'x',
  });
  expect(event.mock.calls).toEqual([
    ['early', undefined],
    ['shown', { b: { d: 1, f: {} }, e: [null], link: '/add/?hsh=***' }],
  ]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(batches).toEqual([
    {
      events: [
        {
          event_name: 'shown',
          event_datetime: now,
          event_scheme: 'x',
          event_data: expect.objectContaining({
            a: null,
            b: { d: 1, f: { g: null } },
            e: [null],
            link: '/add/?hsh=***',
            kk_id: 'of the fetcher',
            platform: 'web',
          }),
        },
      ],
      client_sent_time: now + 10_000,
    },
  ]);
});

type Client = { id: string; geoCityId: string | null; avatar?: string };
const askFor = vi.fn();
const answer = (name: string, data: unknown) => ({
  queryKey: [name],
  queryFn: async () => {
    askFor(name);
    return data;
  },
});
const queriesFor = (client?: Client): AccountQueries => ({
  account: { ...answer('Client', { client }), select: (found: { client?: Client }) => found },
  ipPlace: {
    ...answer('GetGeoIpInfo', { geoIp: { country: 'nl' }, geoCity: { id: 'ams', uId: 'nl-1' } }),
    select: (place: { geoIp: { country: string }; geoCity: { id: string; uId: string } }) => place,
  },
  city: (id) => ({
    ...answer(`city ${id}`, { uId: `country of ${id}` }),
    select: (city: { uId: string }) => city,
  }),
});

it.each([
  [
    'a customer',
    { id: '7', geoCityId: 'spb', avatar: 'a.jpg' },
    { kk_id: '7', client_has_photo: true, user_gity_id: 'spb', user_country_id: 'country of spb' },
  ],
  [
    'a customer without a city',
    { id: '7', geoCityId: null },
    { kk_id: '7', client_has_photo: false, user_gity_id: null },
  ],
  [
    'a visitor',
    undefined,
    { client_has_photo: false, user_gity_id: 'ams', user_country_id: 'country of ams' },
  ],
])('adds what is known of %s, asking once', async (_who, client, expected) => {
  setAccountQueries(queriesFor(client));
  init(logger);
  askFor.mockClear();
  registerEvent('one');
  await vi.advanceTimersByTimeAsync(0);
  registerEvent('two');
  const events = await takeSent();
  expect(events.map((event) => event.event_name)).toEqual(['one', 'two']);
  expect(events[1]!.event_data).toEqual({
    uid: expect.stringMatching(/^[\da-f-]{36}$/),
    appsflyer_device_id: 'unknown',
    first_start: false,
    os_version: navigator.userAgent,
    device_brand: null,
    device_model: null,
    app: 'VELTO-X',
    app_ver: APP_VER,
    platform: 'web',
    ip_implied_user_country_id: 'nl',
    client_event_time: now,
    ...expected,
  });
  expect(askFor).toHaveBeenCalledTimes(new Set(askFor.mock.calls.flat()).size);
});

it('asks nothing while there is no network, since the customer would be told of each failure', async () => {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  setAccountQueries(queriesFor({ id: '7', geoCityId: null }));
  init(logger);
  askFor.mockClear();
  registerEvent('one');
  await vi.advanceTimersByTimeAsync(0);
  expect(askFor).not.toHaveBeenCalled();
  online.mockReturnValue(true);
  await vi.advanceTimersByTimeAsync(625);
  expect(await takeSent()).toMatchObject([{ event_data: { kk_id: '7' } }]);
});

it('gives up on a fetcher after five tries, without a further wait', async () => {
  init(logger);
  const broken = vi.fn(() => Promise.reject(new Error('broken')));
  registerEvent('one', null, [broken]);
  await vi.advanceTimersByTimeAsync(9374);
  expect(broken).toHaveBeenCalledTimes(4);
  await vi.advanceTimersByTimeAsync(1);
  expect(broken).toHaveBeenCalledTimes(5);
  expect(log).toHaveBeenCalledExactlyOnceWith(
    { tags: ['#analytics'], event: { action: 'retriesLeft' } },
    'Analytics retry has failed and returned empty data',
  );
  expect(await takeSent()).toMatchObject([{ event_name: 'one', event_data: { platform: 'web' } }]);
});

it('keeps the name of an event whose payload cannot be stored', async () => {
  init(logger);
  registerEvent('one', { n: 1n });
  expect(await takeSent()).toEqual([
    { event_name: 'one', event_data: expect.objectContaining({ platform: 'web' }) },
  ]);
});

it('lets whoever leaves wait for the last event, also when it can not be sent', async () => {
  init(logger);
  status = 503;
  registerEvent('last');
  await sendEventsForceAsync();
  expect(console.warn).toHaveBeenCalledWith(
    '[sendEvents] The collector answered with status 503',
    expect.anything(),
  );
  status = 0;
  await sendEventsForceAsync();
  expect(console.warn).toHaveBeenCalledOnce(); // a missing network isn't worth a log entry
  status = 200;
  await sendEventsForceAsync();
  expect(batches.flatMap(({ events }) => events)).toMatchObject([{ event_name: 'last' }]);
});

it('tells once when events are kept', () => {
  const [first, latest] = [vi.fn(), vi.fn()];
  const { rerender } = renderHook(useAnalyticsIsReady, { initialProps: first });
  rerender(latest);
  const gone = vi.fn();
  renderHook(() => useAnalyticsIsReady(gone)).unmount();
  for (let run = 0; run < 2; run += 1) {
    init(logger);
    destroy();
  }
  expect([first, latest, gone].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 0]);
});
