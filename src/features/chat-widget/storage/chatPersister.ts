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
 * One text on the device that holds something of every chat. `parse` leaves out what is no such thing. What another
 * customer has left there is removed: the chat with the support may be the same for all who use the device.
 */
function createRecord<Value>(name: string, parse: (stored: unknown) => Value | undefined) {
  const key = `chat-widget-rn-${name}`;
  // Each change writes the whole text, so the next one has to wait.
  const inTurn = takeTurns();
  const write = (record: object) => keyValue.set(key, JSON.stringify(record));
  async function read(): Promise<Record<string, unknown>> {
    const [customerId, text] = await Promise.all([getSignedInCustomer(), keyValue.get(key)]);
    const record = parseRecord(text);
    // A chat also keeps its draft when it closes because the customer has signed out.
    if (!customerId || record.customerId === customerId) return record;
    await write({ customerId });
    return { customerId };
  }
  return {
    get: (chatId: string): Promise<Value | undefined> =>
      inTurn(async () => parse((await read())[chatId])).catch(() => undefined),
    /** Leaves the device alone if the value stays the same object, or the record can't be read at the moment. */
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

/** A damaged message would keep its chat from being shown. */
const isMessage = (stored: Partial<WidgetMessage> | null): stored is WidgetMessage =>
  Boolean(stored?.$key && stored._id && stored.author);

const drafts = createRecord('inputText', (stored) => (typeof stored === 'string' ? stored : undefined));
const failed = createRecord('failedMessages', (stored) =>
  Array.isArray(stored) ? stored.filter(isMessage) : undefined,
);

/** For a customer who does not come back. */
export const forgetUnsentMessages = () => Promise.all([drafts.remove(), failed.remove()]);

/** Keeps on the device what was written, but has not arrived. It never fails: a chat without it still works. */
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
