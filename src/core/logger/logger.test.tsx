import { QueryClient } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { APP_VER } from '@core/app-info';
import { GqlHttpError } from '@core/network';
import { retry } from './plainLogger';
import type { LogEntry } from './types';
import {
  type AccountQueries,
  destroy,
  init,
  logger,
  plainLogger,
  sendLogsForce,
  setAccountQueries,
  setCallbacks,
  setLoggerFetcherContext,
} from '.';

const now = 1_700_000_000_000;
const lost = vi.fn();
let posts: { url: string; entries: LogEntry[] }[];

beforeEach(() => {
  vi.useFakeTimers({ now });
  for (const channel of ['log', 'warn', 'error'] as const)
    vi.spyOn(console, channel).mockReturnValue(undefined);
  posts = [];
  vi.stubGlobal('fetch', async (url: string, { body }: { body: string }) => {
    posts.push({ url, entries: JSON.parse(body) as LogEntry[] });
    return new Response();
  });
  setCallbacks({ onError: lost.mockClear() });
  setLoggerFetcherContext({ queryClient: new QueryClient() });
  init();
});
afterEach(() => {
  destroy();
  setCallbacks({ onError: (error) => console.error(error) });
  setAccountQueries(undefined);
  setLoggerFetcherContext({});
  vi.useRealTimers();
});

async function takeSent(): Promise<LogEntry[]> {
  sendLogsForce();
  await vi.advanceTimersByTimeAsync(0);
  return posts.splice(0).flatMap(({ entries }) => entries);
}

it.each([
  ['trace', 'log', []],
  ['debug', 'log', []],
  ['info', 'log', [30]],
  ['warn', 'warn', [40]],
  ['error', 'warn', [50]],
  ['fatal', 'warn', [60]],
] as const)('%s prints on the channel "%s" and keeps %j', async (level, channel, kept) => {
  plainLogger[level]({ tags: ['@ui'] }, 'Message');
  expect(console[channel]).toHaveBeenCalledExactlyOnceWith('Message', { tags: ['@ui'] });
  expect(await takeSent()).toEqual(
    kept.map((number) => ({ data: { tags: ['@ui'] }, message: 'Message', level: number, time: now })),
  );
});

it('sends to the address of the log index, with the time of sending', async () => {
  plainLogger.info({}, 'Message');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(posts[0]!.url).toMatch(
    new RegExp(`/brel/v2/clientLogger/\\?indexName=velto-x-logs&time=${now + 10_000}$`),
  );
});

it('tells what it drops when it is not ready', () => {
  destroy();
  plainLogger.info({ msgData: { token: 'abc', id: 1 } }, 'Early');
  const entry = { data: { msgData: { token: '***', id: 1 } }, message: 'Early', level: 30, time: now };
  expect(lost).toHaveBeenCalledExactlyOnceWith(
    new Error(`Logger is not ready. Skipped event: ${JSON.stringify(entry)}`),
  );
});

it('goes on when a crash reporter fails that is told of a lost entry', async () => {
  setCallbacks({
    onError() {
      throw new Error('broken');
    },
  });
  plainLogger.info({ msgData: { text: 'x'.repeat(1_000_001) } }, 'Too long');
  plainLogger.info({}, 'Message');
  expect(await takeSent()).toMatchObject([{ message: 'Message' }]);
  destroy();
  plainLogger.info({}, 'Early');
});

type Answer = { me: { __typename: string; client?: { id: string; geoCityId: string | null } } };
type Place = { geoIp: { country: string }; geoCity: { id: string; uId: string } };
const query = (queryKey: string[]) => ({ queryKey, queryFn: () => Promise.reject(new Error('A request')) });
const accountQueries: AccountQueries = {
  account: {
    ...query(['Client']),
    select: ({ me: { __typename: type, client } }: Answer) => ({ type, client }),
  },
  ipPlace: { ...query(['GetGeoIpInfo']), select: (place: Place) => place },
  city: () => ({ ...query(['GetGeoById']), select: () => undefined }),
};

it('adds the app, the device, the customer, the place and the screen after what the caller adds', async () => {
  const queryClient = new QueryClient();
  queryClient.setQueryData(['Client'], {
    me: { __typename: 'ClientUser', client: { id: '7', geoCityId: 'spb' } },
  });
  queryClient.setQueryData(['GetGeoIpInfo'], {
    geoIp: { country: 'ru' },
    geoCity: { id: 'msk', uId: 'ru-1' },
  });
  setAccountQueries(accountQueries);
  let route = 'mainScreen';
  setLoggerFetcherContext({ queryClient, navigationContainer: { getCurrentRoute: () => ({ name: route }) } });
  const ofOrder = async () => ({ velto: { order: { id: '1' } }, user: { id: 'other' } });

  logger.info({ velto: { order: { status: 'new' } } }, 'Message', [ofOrder]);
  route = 'orders/detail'; // before the entry is stored
  plainLogger.info({}, 'Message', [ofOrder]);
  const [entry, plain] = await takeSent();

  expect(entry!.data).toEqual({
    velto: {
      order: { status: 'new', id: '1' },
      client: { application: { type: 'WEB', name: 'VELTO-X', version: APP_VER } },
      page: { type: 'orders/detail' },
    },
    user_agent: { device: { name: 'unknown' }, os: { name: 'web', version: navigator.userAgent } },
    user: { id: '7', roles: ['ClientUser'] },
    geo: { name: 'msk', country: 'ru-1' },
    client: { geo: { name: 'spb' } },
  });
  expect(plain!.data).toEqual({ velto: { order: { id: '1' } }, user: { id: 'other' } });
});

it.each([
  ['no customer is cached', accountQueries],
  ['nobody has told how to find one', undefined],
])('says nothing of the customer when %s, and does not wait for it', async (_why, queries) => {
  setAccountQueries(queries);
  logger.info({}, 'Message');
  const [entry] = await takeSent();
  expect(entry!.data).toMatchObject({ user: { roles: [null] }, geo: {}, client: { geo: {} } });
});

it('gives up on a fetcher after five tries, and sends the entry without its fields', async () => {
  const broken = vi.fn(() => Promise.reject(new Error('broken')));
  plainLogger.info({}, 'Message', [broken, async () => ({ geo: {} })]);
  for (const [at, tries] of [
    [0, 1],
    [625, 2],
    [1875, 3],
    [4375, 4],
    [9375, 5],
  ] as const) {
    await vi.advanceTimersByTimeAsync(now + at - Date.now());
    expect(broken).toHaveBeenCalledTimes(tries);
  }
  await vi.advanceTimersByTimeAsync(9999);
  expect(await takeSent()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(await takeSent()).toMatchObject([{ data: { geo: {} } }]);
  expect(await retry(broken, { attempts: 0 })).toEqual({});
  expect(broken).toHaveBeenCalledTimes(5);
});

const loop = { tags: ['#a'], self: {} };
loop.self = loop;
const jumble: Record<string, unknown>[] = Array.from({ length: 30 }, () => ({}));
for (const one of jumble) jumble.forEach((other, index) => (one[index] = other));

it.each([
  ['a cycle', { msgData: loop }, { msgData: { tags: ['#a'], self: '[circular]' } }],
  [
    'secrets',
    {
      msgData: {
        headers: [{ Authorization: 'a', 'set-cookie': ['b'] }],
        accessToken: 'c',
        pin: 12,
        pincode: '4711',
        hsh: 'd',
        password: 'e',
        query: ['ReviewByHash', { hash: 'f' }],
        link: '/reviews/add/?hsh=g&o=1',
        page: '/webview?url=add%2F%3Fo%3D1%26hsh%3Dh',
        inside: '/sheet?to=webview%3Furl%3Dadd%252F%253Fhsh%253Di',
      },
    },
    {
      msgData: {
        headers: [{ Authorization: '***', 'set-cookie': '***' }],
        accessToken: '***',
        pin: '***',
        pincode: '***',
        hsh: '***',
        password: '***',
        query: ['ReviewByHash', { hash: '***' }],
        link: '/reviews/add/?hsh=***&o=1',
        page: '/webview?url=add%2F%3Fo%3D1%26hsh%3D***',
        inside: '/sheet?to=webview%3Furl%3Dadd%252F%253Fhsh%253D***',
      },
    },
  ],
  [
    'no secrets',
    { msgData: { code: 500, pinnedChats: [1], token: null } },
    { msgData: { code: 500, pinnedChats: [1], token: null } },
  ],
  [
    'a date and a large number',
    { msgData: { at: new Date(0), n: 10n } },
    { msgData: { at: '1970-01-01T00:00:00.000Z', n: '10' } },
  ],
  [
    'a list of errors',
    { error: [{ message: 'No', token: 'a' }] },
    { error: [{ message: 'No', token: '***' }] },
  ],
  ['objects that all know each other', { msgData: jumble }, expect.anything()],
])('logs %s as plain data', async (_what, data, expected) => {
  plainLogger.info(data, 'Message');
  expect((await takeSent())[0]!.data).toEqual(expected);
});

it('turns an error into a text of all its fields, but for secrets', async () => {
  const cause = Object.assign(new Error('Inner'), { request: { headers: { authorization: 'Bearer a' } } });
  const error = Object.assign(new GqlHttpError(503), { cause });
  plainLogger.error({ error }, 'Message');
  const text = (await takeSent())[0]!.data.error as string;
  expect(JSON.parse(text)).toMatchObject({
    name: 'GqlHttpError',
    message: 'HTTP status 503',
    code: 503,
    stack: expect.stringContaining('logger.test'),
    cause: { message: 'Inner', request: { headers: { authorization: '***' } } },
  });
});

it('says that data will miss when it cannot be read', async () => {
  const unlinked = new Proxy(
    {},
    {
      ownKeys: () => {
        throw new Error("doesn't seem to be linked");
      },
    },
  );
  plainLogger.error({ msgData: unlinked }, 'Message');
  expect((await takeSent())[0]!.data).toEqual({
    msgData: {
      error: 'Logger serialize error (data will miss)',
      errorMessage: "doesn't seem to be linked",
    },
  });
});
