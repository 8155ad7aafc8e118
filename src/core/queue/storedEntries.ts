// A queue's entries: in memory for sending, and in their own database for the next launch.
import type { Storage } from '@platform/storage';
import { deepMerge } from '../deepMerge';

export type Entry<Item> = {
  key: string;
  item: Item;
  size: number;
  /** Nothing more will be added to it. */
  isComplete: boolean;
  /** How many times it was in a batch that the collector refused for good. */
  refusals: number;
};

/** In characters; enough for about a thousand entries. Beyond that, the oldest are dropped. */
const maxSize = 1_000_000;

type Options<Item> = {
  storage: Storage;
  serializer: (item: Item) => string;
  onError: (error: unknown) => void;
};

export function storeEntries<Item extends object>({ storage, serializer, onError }: Options<Item>) {
  let entries: Entry<Item>[] = [];
  let lastKey = 0;
  let loading: Promise<void> | undefined;

  const load = () => (loading ??= readDatabase().catch(onError));

  /**
   * These entries are from the app's previous launch. Nothing can complete them any more, so they are sent as they are.
   */
  async function readDatabase() {
    const keys = (await storage.keys()).filter((key) => /^\d{1,15}$/.test(key)).map(Number);
    keys.sort((a, b) => a - b);
    lastKey = keys.at(-1) ?? 0;
    for (const key of keys) {
      const text = (await storage.get(`${key}`)) ?? '';
      try {
        const item = JSON.parse(text) as Item;
        entries.push({ key: `${key}`, item, size: text.length, isComplete: true, refusals: 0 });
      } catch (error) {
        onError(error);
        await storage.remove(`${key}`);
      }
    }
  }

  /** An entry that can't be stored is still sent if the app runs long enough. */
  const write = ({ key }: Entry<Item>, text: string) => storage.set(key, text).catch(onError);

  async function add(item: Item): Promise<Entry<Item>> {
    const text = serializer(item); // immediately, because the caller may change the item later
    await load();
    if (text.length > maxSize) throw new RangeError(`An entry of ${text.length} characters can't be kept`);
    const entry: Entry<Item> = {
      key: `${(lastKey += 1)}`,
      item: JSON.parse(text) as Item,
      size: text.length,
      isComplete: false,
      refusals: 0,
    };
    entries.push(entry);
    await dropOldest();
    if (entries.includes(entry)) await write(entry, text); // it may already be among the oldest
    return entry;
  }

  async function complete(entry: Entry<Item>, fields: object | undefined) {
    entry.isComplete = true;
    if (!fields || !entries.includes(entry)) return; // it may have been dropped in the meantime
    const text = serializer(deepMerge(entry.item, fields));
    entry.item = JSON.parse(text) as Item;
    entry.size = text.length;
    await write(entry, text);
  }

  async function dropOldest() {
    let size = entries.reduce((sum, entry) => sum + entry.size, 0);
    const oldest: Entry<Item>[] = [];
    for (const entry of entries) {
      if (size <= maxSize) break;
      size -= entry.size;
      oldest.push(entry);
    }
    await remove(oldest);
  }

  async function remove(gone: Entry<Item>[]) {
    entries = entries.filter((entry) => !gone.includes(entry));
    await Promise.all(gone.map(({ key }) => storage.remove(key))).catch(onError);
  }

  const listComplete = () => entries.filter(({ isComplete }) => isComplete);

  return { load, add, complete, remove, listComplete };
}
