import { act } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { chatPersister } from '../../storage/chatPersister';
import type { ChatProps } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import { forgetPhotos } from './keptPhotos';
import { isUnsent } from './pages';
import { openPretendApp, type PretendServer } from './pretendApp';
import { aUser, type Fate, startPretendServer } from './pretendServer';

// For a larger run: MESSAGES=20000 SEED=7 npx vitest run delivery
const MESSAGES = Number(process.env.MESSAGES ?? 400);
const SEED = Number(process.env.SEED ?? 1);
const CUSTOMERS = ['Анна', 'Олег'];
const SPECIALISTS = 20;
const MINUTE = 60_000;

/** Generates the same numbers between 0 and 1 for the same seed. */
function makeChance(seed: number) {
  let state = seed;
  return () => {
    state = Math.trunc(state + 0x6d2b79f5);
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A customer whose app sometimes closes while a message is being stored, and then restarts. */
function aCustomer(server: PretendServer, customer: string, mayEnd: () => boolean) {
  const written = new Map<string, string[]>();
  let mustEnd = false;
  let ends = 0;
  const start = () => openPretendApp(server, customer, () => (mustEnd ||= mayEnd()));
  const addressOf = (specialist: number): ChatProps => ({
    relType: 'ORDER',
    relValue: customer,
    chatId: `${customer}-${specialist}`,
  });
  let address = addressOf(0);
  let app = start();
  app.open(address);

  async function restart() {
    mustEnd = false;
    app.end();
    for (const { $key } of await chatPersister.failedMessages.get(address.chatId)) forgetPhotos($key);
    app = start();
    app.open(address);
  }
  return {
    name: customer,
    app: () => app,
    ends: () => ends,
    writtenTo: (chatId: string) => written.get(chatId) ?? [],
    address: () => address,
    open(specialist: number) {
      address = addressOf(specialist);
      app.open(address);
    },
    restart,
    async endIfDue() {
      if (!mustEnd) return;
      ends++;
      await restart();
    },
    write(text: string, { isPhoto }: { isPhoto: boolean }) {
      const { chatId } = address;
      written.set(chatId, [...(written.get(chatId) ?? []), text]);
      const image = { $key: '', _id: '1', host: '', original: '', url: '', probeUrl: '', previewUrl: '' };
      const photo = { files: { 1: new Blob([text]) }, images: [{ ...image, width: 4, height: 3 }] };
      app.chat().mutate({ chatId, text, author: aUser(customer), ...(isPhoto && photo) });
    },
  };
}

const textOf = ({ caption, text }: Pick<WidgetMessage, 'caption' | 'text'>) => caption || text;

afterEach(() => void vi.useRealTimers());

it('loses, doubles and mixes up nothing, whatever fails', { timeout: 60 * MINUTE, retry: 0 }, async () => {
  vi.useFakeTimers({ now: new Date('2027-01-01T10:00:00Z') });
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  const chance = makeChance(SEED);
  let hasFaults = true;

  const server = startPretendServer({
    fateOf(request): Fate {
      const luck = hasFaults ? chance() : 1;
      const limit = request === 'photos' ? 10 * MINUTE : MINUTE;
      if (luck > 0.1) return { isDone: true, isAnswered: true, ms: 50 + chance() * 500 };
      return { isDone: luck > 0.05, isAnswered: false, ms: luck * 100 > 8 ? limit : 200 };
    },
    pushDelay: () => chance() * (hasFaults && chance() < 0.05 ? 1.5 * MINUTE : 600),
  });
  const customers = CUSTOMERS.map((name) => aCustomer(server, name, () => hasFaults && chance() < 0.01));
  await pass(2000);

  const sentAgain = new Set<string>();
  // Seven out of ten steps write something.
  for (let step = 0; step < MESSAGES / 0.7; step++) {
    const customer = customers[step % customers.length]!;
    await customer.endIfDue();
    const { chat, connection, messages } = customer.app();
    const failed = messages().find(({ $state }) => $state === 'error');
    const luck = chance();
    act(() => {
      if (luck < 0.05) customer.open(Math.floor(chance() * SPECIALISTS));
      else if (luck < 0.08) connection.cut();
      else if (luck < 0.13) connection.reopen();
      else if (luck < 0.2 && failed) {
        sentAgain.add(textOf(failed));
        chat().resend(failed);
      } else if (luck < 0.3) server.write(customer.address().chatId, { author: 'Специалист', text: 'Да' });
      else customer.write(chance() < 0.2 ? 'Да' : `Сообщение ${step}`, { isPhoto: chance() < 0.05 });
    });
    await pass(chance() < 0.3 ? 0 : chance() * 3000);
  }

  hasFaults = false;
  const sending = (kind: 'texts' | 'photos') =>
    customers
      .flatMap(({ app }) => app().messages())
      .filter(({ $state, images }) => $state === 'send' && (kind === 'photos') === Boolean(images));
  await pass(MINUTE);
  expect(sending('texts')).toEqual([]);
  await pass(9 * MINUTE);
  expect(sending('photos')).toEqual([]);

  let failures = 0;
  for (const customer of customers) {
    await customer.restart();
    for (let specialist = 0; specialist < SPECIALISTS; specialist++) {
      act(() => customer.open(specialist));
      await pass(1000);
      const { chat, messages } = customer.app();
      while (chat().query.hasPreviousPage) {
        act(() => void chat().query.fetchPreviousPage());
        await pass(1000);
      }
      const { chatId } = customer.address();
      const idsOf = (list: { _id: string | null }[]) => list.map(({ _id }) => _id);
      const arrived = messages().filter((message) => !isUnsent(message));
      expect(idsOf(arrived)).toEqual(idsOf(server.messagesOf(chatId)));
      const own = messages().filter(({ author }) => author._id === customer.name);
      const written = customer.writtenTo(chatId);
      expect(own.map(textOf).toSorted()).toEqual(written.toSorted());
      const sentOnce = own
        .filter(
          (message) => !isUnsent(message) && !sentAgain.has(textOf(message)) && textOf(message) !== 'Да',
        )
        .map(textOf);
      expect(sentOnce).toEqual(written.filter((text) => sentOnce.includes(text)));
      failures += own.filter(isUnsent).length;
    }
  }
  // Otherwise nothing would have been tested.
  expect(failures).toBeGreaterThan(0);
  expect(customers.every(({ ends }) => ends() > 0)).toBe(true);
});
