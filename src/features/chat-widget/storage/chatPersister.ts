import { getSignedInCustomer } from '@core/network';
import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';
import type { ChatPersister } from '../api/contexts';
import type { WidgetMessage } from '../api/records';

function parseRecord(text: string | null): Record<string, unknown> {
  try {
    const record: unknown = JSON.parse(text ?? '');
    return typeof record === 'object' && record ? (record as Record<string, unknown>) : {};
  } catch {
    return {};
  }
}

/**
 * One string on the device that stores something for every chat. `parse` drops invalid entries. Another customer's
 * data is deleted, because everyone who uses the device may share the same support chat.
 */
function createRecord<Value>(name: string, parse: (stored: unknown) => Value | undefined) {
  const key = `chat-widget-rn-${name}`;
  // Each change writes the whole string, so changes must run one after another.
  const inTurn = takeTurns();
  const write = (record: object) => keyValue.set(key, JSON.stringify(record));
  async function read(): Promise<Record<string, unknown>> {
    const [customerId, text] = await Promise.all([getSignedInCustomer(), keyValue.get(key)]);
    const record = parseRecord(text);
    // A chat also stores its draft when it closes because the customer has signed out.
    if (!customerId || record.customerId === customerId) return record;
    await write({ customerId });
    return { customerId };
  }
  return {
    get: (chatId: string): Promise<Value | undefined> =>
      inTurn(async () => parse((await read())[chatId])).catch(() => undefined),
    /** Writes nothing if the value is the same object, or if the record can't be read at the moment. */
    change: (chatId: string, change: (value: Value | undefined) => Value | undefined): Promise<void> =>
      inTurn(async () => {
        const record = await read();
        const held = parse(record[chatId]);
        const value = change(held);
        if (value !== held) await write({ ...record, [chatId]: value });
      }).catch(() => {}),
    remove: () => inTurn(() => keyValue.remove(key)),
  };
}

/** A damaged message would prevent its chat from being shown. */
const isMessage = (stored: Partial<WidgetMessage> | null): stored is WidgetMessage =>
  Boolean(stored?.$key && stored._id && stored.author);

const drafts = createRecord('inputText', (stored) => (typeof stored === 'string' ? stored : undefined));
const failed = createRecord('failedMessages', (stored) =>
  Array.isArray(stored) ? stored.filter(isMessage) : undefined,
);

/** For a customer who won't come back. */
export const forgetUnsentMessages = () => Promise.all([drafts.remove(), failed.remove()]);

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
