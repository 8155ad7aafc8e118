import { takeTurns } from '@core/takeTurns';
import { keyValue } from '@platform/storage';
import type { ChatPersister } from '../api/contexts';
import type { WidgetMessage } from '../api/records';

/** One text on the device that holds something of every chat. */
function createRecord<Value>(name: string) {
  const key = `chat-widget-rn-${name}`;
  // Each change writes the whole text, so the next one has to wait.
  const inTurn = takeTurns();
  async function read(): Promise<Record<string, Value | undefined>> {
    const text = await keyValue.get(key);
    try {
      const record: unknown = JSON.parse(text ?? '');
      return typeof record === 'object' && record ? (record as Record<string, Value>) : {};
    } catch {
      return {};
    }
  }
  return {
    get: (chatId: string): Promise<Value | undefined> =>
      inTurn(async () => (await read())[chatId]).catch(() => undefined),
    /** Leaves the device alone if the value stays the same object, or the record can't be read at the moment. */
    change: (chatId: string, change: (value: Value | undefined) => Value | undefined): Promise<void> =>
      inTurn(async () => {
        const record = await read();
        const value = change(record[chatId]);
        if (value !== record[chatId]) await keyValue.set(key, JSON.stringify({ ...record, [chatId]: value }));
      }).catch(() => {}),
  };
}

const drafts = createRecord<string>('inputText');
const failed = createRecord<WidgetMessage[]>('failedMessages');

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
      failed.change(chatId, (messages) => messages?.filter((message) => message.$key !== $key)),
    change: (chatId, change) => failed.change(chatId, (messages = []) => change(messages)),
  },
} satisfies ChatPersister;
