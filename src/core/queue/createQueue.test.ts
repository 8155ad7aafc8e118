import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openStorage } from '@platform/storage';
import { startStand } from '../../../stand/start';
import { createQueue } from './createQueue';
import { promisifyStore } from './flag';
import { CollectorError, logSender } from './logSender';

type Item = { id: number; text?: string; fields?: object };
const interval = 10_000;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(async () => {
  vi.useRealTimers();
  await openStorage('queue test').clear();
});

/** Simulates a new launch of the app, which only knows what the last one left in the database. */
function startQueue(request: (batch: Item[]) => Promise<unknown>) {
  const queue = createQueue<Item>({
    request,
    persistStorage: openStorage('queue test'),
    batchSize: 20,
    interval,
    logPrefix: 'test',
    serializer: (item) => JSON.stringify(item),
  });
  queue.init();
  return {
    ...queue,
    register: (item: Item, onSaved = async (): Promise<object | undefined> => undefined) =>
      queue.registerItem({ item, onSaved }),
  };
}

/** Accepts every batch for which `refuse` returns no error. */
function aCollector(refuse: (batch: Item[]) => Error | undefined = () => undefined) {
  const batches: number[][] = [];
  const accepted: Item[] = [];
  const request = async (batch: Item[]) => {
    batches.push(batch.map(({ id }) => id));
    await new Promise((done) => void setTimeout(done, 100));
    const refusal = refuse(batch);
    if (refusal) throw refusal;
    accepted.push(...batch);
  };
  return { request, batches, accepted, ids: () => accepted.map(({ id }) => id) };
}

const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);
const isTrue = (value: boolean) => value;
const nextSending = () => vi.advanceTimersByTimeAsync(interval + 500); // leaves time for the responses

it('merges what comes after storing into an item before it is sent', async () => {
  const { request, accepted } = aCollector();
  const queue = startQueue(request);
  queue.register({ id: 1, fields: { own: 1, list: [1, 2] } }, async () => ({
    fields: { own: undefined, list: [3] },
  }));
  queue.register({ id: 2 }, async () => {
    await new Promise((done) => void setTimeout(done, 12_000));
    return { fields: { late: true } };
  });
  await vi.advanceTimersByTimeAsync(interval + 50);
  queue.register({ id: 3 }); // while the first is being sent
  await nextSending();
  expect(accepted).toEqual([
    { id: 1, fields: { own: 1, list: [3] } },
    { id: 3 },
    { id: 2, fields: { late: true } },
  ]);
  queue.destroy();
});

it('sends an item without its additions when they never come, in this run or the next', async () => {
  const { request, ids } = aCollector();
  const never = () => new Promise<undefined>(() => {});
  const first = startQueue(request);
  first.register({ id: 1 }, never);
  first.register({ id: 2 }, () => Promise.reject(new Error('broken')));
  await vi.advanceTimersByTimeAsync(interval * 2);
  expect(ids()).toEqual([2]);
  first.destroy();

  const second = startQueue(request);
  second.register({ id: 3 }, never);
  await nextSending();
  expect(ids()).toEqual([2, 1]);
  await vi.advanceTimersByTimeAsync(interval * 3);
  expect(ids()).toEqual([2, 1, 3]);
  second.destroy();
});

it('keeps a batch that failed, and tells that the sending is over', async () => {
  let isOnline = false;
  const { request, batches, ids } = aCollector(() =>
    isOnline ? undefined : new Error('Network request failed'),
  );
  const queue = startQueue(request);
  for (const id of upTo(25)) queue.register({ id });
  await promisifyStore(queue.saveInProgress, (isSaving) => !isSaving);
  queue.sendItemsForce();
  expect(queue.finishSent.get()).toBe(false);
  await vi.advanceTimersByTimeAsync(100);
  await promisifyStore(queue.finishSent, isTrue);
  expect(batches).toEqual([upTo(20)]);

  isOnline = true;
  await nextSending();
  expect(ids()).toEqual(upTo(25));
  queue.destroy();
});

it('sends at once what is still being stored when it is forced to', async () => {
  const { request, ids } = aCollector();
  const queue = startQueue(request);
  queue.register({ id: 1 });
  queue.sendItemsForce();
  await vi.advanceTimersByTimeAsync(100);
  expect(ids()).toEqual([1]);
  queue.destroy();
});

it('sends nothing twice when it is stopped and started during a sending', async () => {
  const { request, ids } = aCollector();
  const queue = startQueue(request);
  for (const id of upTo(30)) queue.register({ id });
  await vi.advanceTimersByTimeAsync(interval + 50);
  queue.destroy();
  queue.init();
  queue.sendItemsForce();
  await nextSending();
  expect(ids()).toEqual(upTo(30));
  queue.destroy();
});

it('drops the one item that a collector refuses for good, and no other', async () => {
  const { request, ids } = aCollector((batch) =>
    batch.some(({ id }) => id === 3) ? new CollectorError(400) : undefined,
  );
  const queue = startQueue(request);
  for (const id of upTo(45)) queue.register({ id });
  await nextSending();
  await vi.advanceTimersByTimeAsync(5000);
  expect(ids().slice(0, 25)).toEqual(upTo(45).slice(20)); // the others didn't have to wait
  await nextSending();
  expect(ids().toSorted((a, b) => a - b)).toEqual(upTo(45).filter((id) => id !== 3));
  expect(await openStorage('queue test').keys()).toEqual([]);
  queue.destroy();
});

it.each([
  ['is missing', 404, 1],
  ['is too busy', 429, 1],
  ['is broken', 500, 1],
])('does not flood a collector that %s, nor throw the queue away', async (_what, code, requests) => {
  const { request, batches } = aCollector(() => new CollectorError(code));
  const queue = startQueue(request);
  for (const id of upTo(40)) queue.register({ id });
  await vi.advanceTimersByTimeAsync(interval * 10 + 5000);
  expect(batches).toHaveLength(requests * 10);
  expect(await openStorage('queue test').keys()).toHaveLength(40);
  queue.destroy();
});

it('makes room for new items by dropping the oldest', async () => {
  const { request, ids } = aCollector();
  const queue = startQueue(request);
  const text = 'x'.repeat(300_000);
  for (const id of upTo(5)) queue.register({ id, text });
  queue.register({ id: 6, text: text.repeat(4) }); // it can't be stored at all, so nothing is dropped to make room for it
  await nextSending();
  await vi.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual([3, 4, 5]);
  expect(await openStorage('queue test').keys()).toEqual([]);
  queue.destroy();
});

it('keeps entries apart from what does not belong in their database', async () => {
  const storage = openStorage('queue test');
  await storage.set('foreign', '1');
  const queue = startQueue(() => Promise.reject(new Error('Network request failed')));
  for (const id of upTo(3)) queue.register({ id });
  await nextSending();
  expect(await storage.keys()).toEqual(['foreign', '1', '2', '3']);
  queue.destroy();
});

it('brings what the last run has stored to the server, each entry once, though a batch is refused on the way', async () => {
  const last = startQueue(() => Promise.reject(new Error('Network request failed')));
  for (const id of upTo(45)) last.register({ id });
  await nextSending();
  last.destroy();

  vi.useRealTimers();
  const stand = await startStand();
  const sizes: number[] = [];
  const queue = startQueue((batch) => {
    sizes.push(batch.length);
    if (sizes.length === 2) stand.fault({ kind: 'status', status: 503 });
    return logSender(`${stand.url}/brel/v2/clientLogger/`, batch, (items) => JSON.stringify(items));
  });
  queue.sendItemsForce();
  await promisifyStore(queue.finishSent, isTrue);
  expect(stand.received.logs).toHaveLength(20);
  queue.sendItemsForce();
  await promisifyStore(queue.finishSent, isTrue);
  expect(sizes).toEqual([20, 20, 20, 5]);
  expect(stand.received.logs).toEqual(upTo(45).map((id) => ({ id })));
  queue.destroy();
  await stand.close();
});
