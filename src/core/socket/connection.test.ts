import { expect, it, vi } from 'vitest';
import { makeConnection, type RtpConnectionContext } from './connection';
import type { Observer, SubscriptionFactory } from './observable';
import type { Rtp } from './Rtp';

type Message = { data: string };
type Variables = Record<string, number>;

/** A connection with a client that does nothing, and one subscription document. */
function setUp() {
  const handlers = new Map<string, Set<(payload: unknown) => void>>();
  const handlersOf = (event: string) => {
    if (!handlers.has(event)) handlers.set(event, new Set());
    return handlers.get(event)!;
  };
  const rtp = {
    on: (event: string, handler: () => void) => handlersOf(event).add(handler),
    off: (event: string, handler: () => void) => handlersOf(event).delete(handler),
    isOpened: () => false,
    close: vi.fn<() => void>(),
  };
  const emit = (event: string, payload?: unknown) => handlersOf(event).forEach((handler) => handler(payload));

  const log: string[] = [];
  const observers = new Set<Observer<Message>['onNext']>();
  const start = vi.fn<(variables: Variables) => ReturnType<SubscriptionFactory<string, Variables>>>(
    async () => ({
      subscribe(onNext) {
        observers.add(onNext);
        log.push('start');
        return {
          unsubscribe() {
            observers.delete(onNext);
            log.push('end');
          },
          get closed() {
            return !observers.has(onNext);
          },
        };
      },
    }),
  );
  const factory: SubscriptionFactory<string, Variables> = Object.assign(start, { key: 'Order' });
  const send = (data: string) => observers.forEach((onNext) => onNext({ data }));

  let state!: RtpConnectionContext;
  const getOnTimeout = vi.fn<() => (() => void) | undefined>();
  const client = { rtp: rtp as unknown as Rtp, initRtp: async () => {}, getOnTimeout };
  state = makeConnection(client, (change) => {
    state = change(state);
  });
  const listen = (subscriberKey: string, name = subscriberKey, variables: Variables = { id: 1 }) =>
    state.subscribe(factory, variables, subscriberKey, {
      onNext: ({ data }) => log.push(`${name}: ${data}`),
    });
  return { getState: () => state, handlersOf, rtp, emit, start, factory, send, log, listen, getOnTimeout };
}

it('shares one subscription among all who ask for the same', async () => {
  const { start, send, log, listen } = setUp();
  const [a, b] = await Promise.all([listen('a'), listen('b')]);
  await listen('c', 'c', { id: 1, of: 2 });
  await listen('d', 'd', { of: 2, id: 1 });
  expect(start).toHaveBeenCalledTimes(3);
  log.length = 0;
  send('hello');
  expect(log).toEqual(['a: hello', 'b: hello', 'c: hello', 'd: hello']);

  a.unsubscribe();
  b.unsubscribe();
  expect([a.closed, b.closed]).toEqual([true, true]);
  await listen('a');
  expect(start).toHaveBeenCalledTimes(4);
});

it('lets one subscriber of a key listen, and the next take over without a gap', async () => {
  const { send, log, listen } = setUp();
  const [a, , c] = [await listen('key', 'a'), await listen('key', 'b'), await listen('key', 'c')];
  send('1');
  c.unsubscribe();
  a.unsubscribe();
  a.unsubscribe();
  send('2');
  expect(log).toEqual(['start', 'a: 1', 'start', 'end', 'b: 2']);
});

it('queues the listeners of a raw event in the same way', () => {
  const { getState, emit, handlersOf } = setUp();
  const { rtpSubscribe } = getState();
  const heard = vi.fn<(payload: { id: string | number }) => void>();
  const a = rtpSubscribe('MSG_CHAT_REMOVED', heard, 'key');
  const b = rtpSubscribe('MSG_CHAT_REMOVED', heard, 'key');
  rtpSubscribe('MSG_CHAT_REMOVED', heard, 'other').unsubscribe();
  emit('MSG_CHAT_REMOVED', { id: 1 });
  a.unsubscribe();
  emit('MSG_CHAT_REMOVED', { id: 2 });
  expect(heard.mock.calls).toEqual([[{ id: 1 }], [{ id: 2 }]]);
  b.unsubscribe();
  expect(handlersOf('MSG_CHAT_REMOVED').size).toBe(0);
});

it('tells those who wait of a failure, and tries again for the next', async () => {
  const { start, listen } = setUp();
  start.mockRejectedValueOnce(new Error('No'));
  const outcomes = await Promise.allSettled([listen('a'), listen('b')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect((await listen('a')).closed).toBe(false);
});

it('forgets the subscriptions when the socket closes; what is left of them does no harm', async () => {
  const { getState, emit, handlersOf, start, log, listen } = setUp();
  await getState().initConnection();
  await getState().initConnection();
  expect(handlersOf('SOCK_CLOSE').size).toBe(1);
  emit('SOCK_OPEN', { again: false });
  const old = await listen('a');
  const asking = listen('b');
  emit('SOCK_CLOSE');
  expect(getState()).toMatchObject({
    isInited: true,
    isOpened: false,
    gqlSubscriptions: { current: new Map() },
  });

  // Both subscribe again, "b" automatically, and share the new subscription.
  const next = await listen('a');
  await asking;
  expect(start).toHaveBeenCalledTimes(2);
  old.unsubscribe();
  expect([old.closed, next.closed]).toEqual([true, false]);
  expect(log).toEqual(['start', 'start', 'start']);

  getState().closeConnection();
  expect([next.closed, handlersOf('SOCK_OPEN').size]).toEqual([true, 0]);
});

it('reports a socket that does not open in time, and stays closed when closed while it begins', async () => {
  vi.useFakeTimers();
  const { getState, emit, handlersOf, rtp, getOnTimeout } = setUp();
  const onTimeout = vi.fn<() => void>();
  getOnTimeout.mockReturnValue(onTimeout);
  await getState().initConnection();
  await getState().initConnection();
  vi.advanceTimersByTime(30_000);
  expect(onTimeout).toHaveBeenCalledTimes(1);

  await getState().initConnection();
  emit('SOCK_OPEN', { again: false });
  const beginning = getState().initConnection();
  getState().closeConnection();
  await beginning;
  vi.advanceTimersByTime(30_000);
  expect(onTimeout).toHaveBeenCalledTimes(1);
  expect([rtp.close.mock.calls.length, handlersOf('SOCK_OPEN').size]).toEqual([2, 0]);
  vi.useRealTimers();
});
