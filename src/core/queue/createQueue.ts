// Stores items on the device until a collector accepts them, and sends them in batches.
import type { Storage } from '@platform/storage';
import { giveUpAfter } from '../waiting';
import { type Flag, makeFlag, onceFlag } from './flag';
import { isRefusedForGood } from './logSender';
import { type Entry, storeEntries } from './storedEntries';

export type QueueCallbacks = { onError: (error: unknown) => void };

type Options<Item> = {
  /** Rejects if the batch should be sent again. */
  request: (batch: Item[]) => Promise<unknown>;
  persistStorage: Storage;
  batchSize: number;
  /** Milliseconds between batches. */
  interval: number;
  /** Prefix of the queue's own console messages. */
  logPrefix: string;
  callbacks?: QueueCallbacks;
  /** Converts an item into the string to store. */
  serializer: (item: Item) => string;
};

type Registration<Item> = {
  item: Item;
  /** Called once the item is stored. Its result is merged into the item before it is sent. */
  onSaved: () => Promise<object | undefined>;
};

export type Queue<Item> = {
  init: () => void;
  destroy: () => void;
  registerItem: (registration: Registration<Item>) => void;
  /**
   * Sends immediately instead of at the next interval. Items that are still being stored follow as soon as they
   * are.
   */
  sendItemsForce: () => void;
  isReady: Flag;
  canRegisterItem: Flag;
  saveInProgress: Flag;
  /** False while sending, and true afterwards, even if it failed. */
  finishSent: Flag;
};

/** How many milliseconds to wait for the result of `onSaved`. After that, the item is sent without it. */
const completionLimit = 30_000;

export function createQueue<Item extends object>({
  request,
  persistStorage,
  batchSize,
  interval,
  logPrefix,
  callbacks,
  serializer,
}: Options<Item>): Queue<Item> {
  const isReady = makeFlag(false);
  const saveInProgress = makeFlag(false);
  const finishSent = makeFlag(true);
  const entries = storeEntries({ storage: persistStorage, serializer, onError: reportLoss });
  let timer: ReturnType<typeof setInterval> | undefined;
  let saving = 0;
  let isSendWanted = false;

  function reportLoss(error: unknown): undefined {
    console.warn(`[${logPrefix}] An entry is lost or incomplete:`, error);
    callbacks?.onError(error);
  }

  async function save({ item, onSaved }: Registration<Item>) {
    const entry = await entries.add(item);
    await entries.complete(entry, await giveUpAfter(completionLimit, onSaved()).catch(reportLoss));
  }

  async function registerItem(registration: Registration<Item>) {
    saving += 1;
    saveInProgress.set(true);
    await save(registration).catch(reportLoss);
    saving -= 1;
    saveInProgress.set(saving > 0);
  }

  /**
   * After a batch is refused, its entries are sent again one by one, after all others: one bad entry must not hold
   * them up.
   */
  function nextBatch(): Entry<Item>[] {
    const complete = entries.listComplete();
    const fewest = Math.min(...complete.map(({ refusals }) => refusals));
    return complete.filter(({ refusals }) => refusals === fewest).slice(0, fewest === 0 ? batchSize : 1);
  }

  async function sendBatches() {
    let refusals = 0;
    let isCollectorFine = false;
    // After two refusals the rest waits until next time: the problem may be the collector.
    while (refusals < 2 && isReady.get()) {
      const batch = nextBatch();
      if (batch.length === 0) return;
      try {
        await request(batch.map(({ item }) => item));
        isCollectorFine = true;
        await entries.remove(batch);
      } catch (error) {
        if (!isRefusedForGood(error)) return; // `request` has already logged the reason
        refusals += 1;
        for (const entry of batch) entry.refusals += 1;
        if (batch.length > 1 || !isCollectorFine) continue;
        reportLoss(error);
        await entries.remove(batch);
      }
    }
  }

  /**
   * Only one send runs at a time. Calling this during a send causes another round, because the first may have
   * missed the newest entry.
   */
  async function send() {
    if (!isReady.get()) return;
    isSendWanted = true;
    if (!finishSent.get()) return;
    finishSent.set(false);
    await entries.load();
    while (isSendWanted) {
      isSendWanted = false;
      await sendBatches();
    }
    finishSent.set(true);
  }

  return {
    isReady,
    canRegisterItem: isReady,
    saveInProgress,
    finishSent,
    init() {
      if (isReady.get()) return;
      timer = setInterval(() => finishSent.get() && void send(), interval);
      isReady.set(true);
    },
    destroy() {
      clearInterval(timer);
      isReady.set(false);
    },
    registerItem: (registration) => void registerItem(registration),
    sendItemsForce() {
      void send();
      if (saveInProgress.get())
        onceFlag(
          saveInProgress,
          (isSaving) => !isSaving,
          () => void send(),
        );
    },
  };
}
