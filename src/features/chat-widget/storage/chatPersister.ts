import { getSignedInCustomer } from '@core/network';
import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';
import type { ChatPersister, WidgetMessage } from '../core';

/** Something for every chat, by ID. Everyone who uses the device may share the same support chat. */
type StoredRecord = {
  [chatId: string]: unknown;
  /** Whose entries these are: whoever used the chats last. */
  customerId?: string;
  /** The entries of other customers, by customer ID. */
  others?: unknown;
};

const asRecord = (value: unknown) => (typeof value === 'object' && value ? (value as StoredRecord) : {});

function parseRecord(text: string | null): StoredRecord {
  try {
    return asRecord(JSON.parse(text ?? ''));
  } catch {
    return {};
  }
}

/** Puts the current entries aside, and brings back those of this customer. */
function handOver({ customerId: last, others, ...entries }: StoredRecord, customerId: string): StoredRecord {
  // Earlier versions didn't store whose entries these are.
  const { [customerId]: own, ...rest } = { [last ?? customerId]: entries, ...asRecord(others) };
  return { ...asRecord(own), customerId, others: rest };
}

/** One string on the device that stores something for every chat. `parse` drops invalid entries. */
function createRecord<Value>(name: string, parse: (stored: unknown) => Value | undefined) {
  const key = `chat-widget-rn-${name}`;
  // Each change writes the whole string, so changes must run one after another.
  const inTurn = takeTurns();
  const write = (record: StoredRecord) => keyValue.set(key, JSON.stringify(record));
  async function read(): Promise<StoredRecord> {
    const [customerId, text] = await Promise.all([getSignedInCustomer(), keyValue.get(key)]);
    const record = parseRecord(text);
    // A chat also stores its draft when it closes because the customer has signed out.
    if (!customerId || record.customerId === customerId) return record;
    const own = handOver(record, customerId);
    await write(own);
    return own;
  }
  return {
    /** Visitors get nothing of a customer, with whom they may share a support chat. */
    get: (chatId: string): Promise<Value | undefined> =>
      inTurn(async () => {
        const { customerId, [chatId]: stored } = await read();
        return customerId === (await getSignedInCustomer()) ? parse(stored) : undefined;
      }).catch(() => undefined),
    /** Writes nothing if the value is the same object, or if the record can't be read at the moment. */
    change: (chatId: string, change: (value: Value | undefined) => Value | undefined): Promise<void> =>
      inTurn(async () => {
        const record = await read();
        const held = parse(record[chatId]);
        const value = change(held);
        if (value !== held) await write({ ...record, [chatId]: value });
      }).catch(() => {}),
    forget: (customerId: string) =>
      inTurn(async () => {
        const { others } = handOver(parseRecord(await keyValue.get(key)), customerId);
        await write({ others });
      }),
  };
}

/** A damaged message would prevent its chat from being shown. */
const isMessage = (stored: Partial<WidgetMessage> | null): stored is WidgetMessage =>
  Boolean(stored?.$key && stored._id && stored.author && Array.isArray(stored.whoRead));

const drafts = createRecord('inputText', (stored) => (typeof stored === 'string' ? stored : undefined));
const failed = createRecord('failedMessages', (stored) =>
  Array.isArray(stored) ? stored.filter(isMessage) : undefined,
);

/** For a customer who won't come back. */
export const forgetUnsentMessages = (customerId: string) =>
  Promise.all([drafts.forget(customerId), failed.forget(customerId)]);

/** Stores messages that were written but haven't arrived. It never fails: a chat also works without it. */
export const chatPersister = {
  inputText: {
    get: async (chatId) => (await drafts.get(chatId)) ?? '',
    set: (chatId, text) => drafts.change(chatId, () => text),
  },
  failedMessages: {
    get: async (chatId) => (await failed.get(chatId)) ?? [],
    add: (chatId, message) =>
      failed.change(chatId, (messages = []) =>
        messages.some(({ $key }) => $key === message.$key) ? messages : [...messages, message],
      ),
    remove: (chatId, $key) =>
      failed.change(chatId, (messages) =>
        messages?.some((message) => message.$key === $key)
          ? messages.filter((message) => message.$key !== $key)
          : messages,
      ),
    change: (chatId, change) => failed.change(chatId, (messages = []) => change(messages)),
  },
} satisfies ChatPersister;
