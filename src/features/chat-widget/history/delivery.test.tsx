import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { ChatClientProvider, ChatPersistedStorageProvider, type ChatPersister } from '../api/contexts';
import type { ChatProps } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import { chatPersister } from '../storage/chatPersister';
import { forgetPhotos } from './keptPhotos';
import { isUnsent } from './pages';
import { aUser, type Fate, startPretendServer } from './pretendServer';
import { useMessagesQuery } from './useMessagesQuery';
import { useMessagesSubscription } from './useMessagesSubscription';
import { useFailedMessages, useSendMessageMutation } from './useSendMessageMutation';

/** The large run has MESSAGES=20000. */
const MESSAGES = Number(process.env.MESSAGES ?? 400);
const SEED = Number(process.env.SEED ?? 1);
const CUSTOMERS = ['Анна', 'Олег'];
const SPECIALISTS = 20;

/** The same numbers between 0 and 1 for the same seed. */
function makeChance(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

const chatOf = (customer: string, specialist: number): ChatProps => ({
  relType: 'ORDER',
  relValue: customer,
  chatId: `${customer}-${specialist}`,
});

type Chat = {
  query: ReturnType<typeof useMessagesQuery>;
  send: ReturnType<typeof useSendMessageMutation>;
  failed: ReturnType<typeof useFailedMessages>;
};

function openApp(server: ReturnType<typeof startPretendServer>, customer: string, onWrite: () => void) {
  const connection = server.connect(customer);
  const client = new QueryClient({
    defaultOptions: { queries: { networkMode: 'always' }, mutations: { networkMode: 'always' } },
  });
  let isEnded = false;
  const unlessEnded =
    <Args extends unknown[]>(write: (...args: Args) => Promise<void>) =>
    async (...args: Args) => {
      if (isEnded) return new Promise<void>(() => {});
      await write(...args);
      onWrite();
      return isEnded ? new Promise<void>(() => {}) : undefined;
    };
  const { add, change, get, remove } = chatPersister.failedMessages;
  const persister: ChatPersister = {
    inputText: chatPersister.inputText,
    failedMessages: { get, add: unlessEnded(add), change: unlessEnded(change), remove: unlessEnded(remove) },
  };
  const chat: { current?: Chat } = {};
  function OpenChat({ address }: { address: ChatProps }) {
    const query = useMessagesQuery(address, { initialScroll: 'unread' });
    useMessagesSubscription(address);
    chat.current = { query, send: useSendMessageMutation(address), failed: useFailedMessages(address) };
    return null;
  }
  const draw = (address?: ChatProps) => (
    <QueryClientProvider client={client}>
      <ChatClientProvider client={connection.chatClient}>
        <ChatPersistedStorageProvider chatPersister={persister}>
          {address && <OpenChat key={address.chatId} address={address} />}
        </ChatPersistedStorageProvider>
      </ChatClientProvider>
    </QueryClientProvider>
  );
  const view = render(draw());
  return {
    connection,
    chat,
    open: (address: ChatProps) => view.rerender(draw(address)),
    messages: () => chat.current?.query.data?.pages.flatMap(({ messages }) => messages) ?? [],
    end() {
      isEnded = true;
      connection.kill();
      view.unmount();
      client.clear();
    },
  };
}

afterEach(() => void vi.useRealTimers());

it('loses, doubles and mixes up nothing, whatever fails', async () => {
  vi.useFakeTimers({ now: new Date('2027-01-01T10:00:00Z') });
  const chance = makeChance(SEED);
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  let hasFaults = true;
  const fateOf = ({ isUpload }: { isUpload: boolean }): Fate => {
    const limit = isUpload ? 600_000 : 60_000;
    const luck = hasFaults ? chance() : 1;
    if (luck < 0.04) return { isDone: false, isAnswered: false, ms: 50 };
    if (luck < 0.08) return { isDone: true, isAnswered: false, ms: 200 };
    if (luck < 0.09) return { isDone: false, isAnswered: false, ms: limit };
    if (luck < 0.1) return { isDone: true, isAnswered: false, ms: limit };
    return { isDone: true, isAnswered: true, ms: 50 + chance() * 500 };
  };
  const pushDelay = () => (hasFaults && chance() < 0.05 ? chance() * 90_000 : chance() * 600);
  const server = startPretendServer({ fateOf, pushDelay });
  const written: { chatId: string; text: string; isPhoto: boolean }[] = [];
  let kills = 0;

  const phones = CUSTOMERS.map((customer) => {
    let mustEnd = false;
    const start = () => openApp(server, customer, () => void (mustEnd ||= hasFaults && chance() < 0.01));
    let app = start();
    let address = chatOf(customer, 0);
    return {
      customer,
      get app() {
        return app;
      },
      open(specialist: number) {
        address = chatOf(customer, specialist);
        app.open(address);
      },
      async restartIfKilled() {
        if (!mustEnd) return;
        await this.restart();
        kills++;
      },
      async restart() {
        mustEnd = false;
        app.end();
        const stored = await chatPersister.failedMessages.get(address.chatId);
        for (const { $key } of stored) forgetPhotos($key);
        app = start();
        app.open(address);
      },
      write(text: string, isPhoto: boolean) {
        const { chatId } = address;
        const author = aUser(customer);
        const image = { $key: '', _id: '1', host: '', original: '', width: 4, height: 3 };
        const images = [{ ...image, url: text, probeUrl: text, previewUrl: text }];
        const files = { 1: new Blob([text]) };
        written.push({ chatId, text, isPhoto });
        app.chat.current!.send.mutate({ chatId, text, author, ...(isPhoto && { files, images }) });
      },
    };
  });
  for (const phone of phones) act(() => phone.open(0));
  await pass(2000);

  while (written.length < MESSAGES)
    for (const phone of phones) {
      await phone.restartIfKilled();
      const { chat, connection, messages } = phone.app;
      const { chatId } = chatOf(phone.customer, 0);
      const luck = chance();
      act(() => {
        if (luck < 0.05) phone.open(Math.floor(chance() * SPECIALISTS));
        else if (luck < 0.08) connection.cut();
        else if (luck < 0.13) connection.reopen();
        else if (luck < 0.2)
          messages()
            .filter(({ $state }) => $state === 'error')
            .slice(0, 1)
            .forEach((message) => chat.current!.failed.resend(message));
        else if (luck < 0.3)
          server.write(chatId, { author: 'Специалист', text: chance() < 0.5 ? 'Да' : 'Нет' });
        else phone.write(chance() < 0.2 ? 'Да' : `Сообщение ${written.length}`, chance() < 0.05);
      });
      await pass(chance() < 0.3 ? 0 : chance() * 3000);
    }

  hasFaults = false;
  const sending = (isPhoto: boolean) =>
    phones.flatMap(({ app }) =>
      app.messages().filter((message) => message.$state === 'send' && Boolean(message.images) === isPhoto),
    );
  await pass(60_000);
  expect(sending(false)).toEqual([]);
  await pass(540_000);
  expect(sending(true)).toEqual([]);

  const problems: string[] = [];
  let failures = 0;
  for (const phone of phones) {
    await phone.restart();
    for (let specialist = 0; specialist < SPECIALISTS; specialist++) {
      act(() => phone.open(specialist));
      await pass(1000);
      const { chat, messages } = phone.app;
      while (chat.current!.query.hasPreviousPage) {
        act(() => void chat.current!.query.fetchPreviousPage());
        await pass(1000);
      }
      const { chatId } = chatOf(phone.customer, specialist);
      const held = messages();
      const onServer = server.messagesOf(chatId);
      const arrived = held.filter((message) => !isUnsent(message));
      if (arrived.map(({ _id }) => _id).join() !== onServer.map(({ _id }) => _id).join())
        problems.push(`${chatId} does not show what the server has`);
      const count = (texts: (string | null | undefined)[]) => {
        const counts = new Map<string, number>();
        for (const text of texts) counts.set(text ?? '', (counts.get(text ?? '') ?? 0) + 1);
        return counts;
      };
      const textOf = (message: Pick<WidgetMessage, 'caption' | 'text'>) => message.caption || message.text;
      const mine = held.filter(({ author }) => author._id === phone.customer);
      failures += mine.filter(isUnsent).length;
      const [shown, wanted] = [
        count(mine.map(textOf)),
        count(written.filter((each) => each.chatId === chatId).map(({ text }) => text)),
      ];
      for (const text of new Set([...shown.keys(), ...wanted.keys()]))
        if (shown.get(text) !== wanted.get(text))
          problems.push(
            `${chatId}: "${text}" was written ${wanted.get(text)} times, and is there ${shown.get(text)} times`,
          );
    }
  }
  console.info({ messages: written.length, kills, failures });
  expect(problems).toEqual([]);
}, 3_600_000);
