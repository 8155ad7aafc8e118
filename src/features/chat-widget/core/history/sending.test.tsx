import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setToken } from '@core/network';
import { issueToken } from '../../../../../stand/auth/sessions';
import { aCustomer } from '../../../../../stand/client/customers';
import { makeWorld } from '../../../../../stand/world';
import { chatPersister } from '../../storage/chatPersister';
import type { ChatProps } from '../api/queryKeys';
import { compareMessages } from '../messages/enrichMessages';
import { forgetPhotos } from './keptPhotos';
import { openPretendApp } from './pretendApp';
import { aUser, type Fate, startPretendServer } from './pretendServer';

const chat: ChatProps = { relType: 'ORDER', relValue: '812', chatId: '7' };
const author = aUser('Анна');
const image = { $key: '', _id: '1', host: '', original: '', url: 'file:1', probeUrl: '', previewUrl: '' };
const photo = { files: { 1: new Blob(['1']) }, images: [{ ...image, width: 4, height: 3 }] };

let isOffline = false;
const fateOf = (): Fate => ({ isDone: !isOffline, isAnswered: !isOffline, ms: 100 });
const pass = (ms = 1000) => act(() => vi.advanceTimersByTimeAsync(ms));
/** The displayed messages, with the state of those that haven't arrived. */
const shownBy = (app: ReturnType<typeof openPretendApp>) =>
  app.messages().map(({ $state, caption, images, text }) => {
    const words = caption ?? text;
    return [words, ...(images ? [`${images.length} photos`] : []), ...($state ? [$state] : [])].join(', ');
  });

beforeEach(() => {
  isOffline = false;
  localStorage.clear();
  vi.useFakeTimers({ now: new Date('2027-01-01T10:00:00Z') });
});
afterEach(() => void vi.useRealTimers());

it('sends failed photos again as long as the app runs, and later their caption', async () => {
  const server = startPretendServer({ fateOf });
  let app = openPretendApp(server, 'Анна');
  act(() => app.open(chat));
  await pass();
  isOffline = true;
  act(() => {
    app.chat().mutate({ chatId: '7', author, text: 'Кран', ...photo });
    app.chat().mutate({ chatId: '7', author, text: 'Раковина', ...photo });
    app.chat().mutate({ chatId: '7', author, text: '', ...photo });
  });
  await pass(0);
  expect(shownBy(app)).toEqual(['Кран, 1 photos, send', 'Раковина, 1 photos, send', ', 1 photos, send']);
  await pass();
  expect(shownBy(app)).toEqual(['Кран, 1 photos, error', 'Раковина, 1 photos, error', ', 1 photos, error']);

  isOffline = false;
  act(() => app.chat().resend(app.messages()[0]!));
  await pass();
  expect(server.messagesOf('7')).toMatchObject([{ caption: 'Кран', oFiles: [{}] }]);

  const lost = app.messages().filter(({ $state }) => $state === 'error');
  app.end();
  for (const { $key } of lost) forgetPhotos($key);
  app = openPretendApp(server, 'Анна');
  act(() => app.open(chat));
  await pass();
  expect(shownBy(app).toSorted()).toEqual([
    ', 0 photos, error',
    'Кран, 1 photos',
    'Раковина, 0 photos, error',
  ]);
  for (const message of app.messages().filter(({ $state }) => $state)) act(() => app.chat().resend(message));
  await pass();
  expect(shownBy(app).toSorted()).toEqual([', 0 photos, error', 'Кран, 1 photos', 'Раковина']);

  act(() => app.chat().cancel(app.messages().find(({ $state }) => $state)!));
  await pass();
  expect(shownBy(app)).toEqual(['Кран, 1 photos', 'Раковина']);
  expect(await chatPersister.failedMessages.get('7')).toEqual([]);
});

it("leaves a failed message below those before it, even if the phone's clock is slow", async () => {
  const server = startPretendServer({ fateOf });
  const app = openPretendApp(server, 'Анна');
  const now = Date.now();
  vi.setSystemTime(now + 60_000);
  server.write('7', { author: 'Анна', text: 'Да' });
  vi.setSystemTime(now);
  act(() => app.open(chat));
  await pass();
  isOffline = true;
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Когда?' }));
  await pass();
  const sorted = app.messages().toSorted(compareMessages);
  expect(sorted.map(({ text }) => text)).toEqual(['Да', 'Когда?']);
});

it('loads a chat that could not be opened once something is sent there, and sends nothing before', async () => {
  const server = startPretendServer({ fateOf });
  const app = openPretendApp(server, 'Анна');
  server.write('7', { author: 'Анна', text: 'Да' });
  isOffline = true;
  act(() => app.open(chat));
  await pass();
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Да' }));
  await pass();
  expect(shownBy(app)).toEqual(['Да, error']);

  isOffline = false;
  act(() => app.chat().resend(app.messages()[0]!));
  await pass();
  expect(server.messagesOf('7')).toHaveLength(2);
});

it.each([
  ['ORDER', {}, 'ChatWidgetSendMessage'],
  ['ORDER', photo, 'ChatWidgetSendMessageOFile'],
  ['INTERCOM', photo, 'ChatWidgetSendMessageIFile'],
] as const)('sends to %s with %o by %s', async (relType, photos, document) => {
  const server = startPretendServer();
  const app = openPretendApp(server, 'Анна');
  act(() => app.open({ ...chat, relType }));
  await pass();
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Да', ...photos }));
  await pass();
  expect(server.received.at(-1)).toMatchObject({ document, variables: { chatId: '7', text: 'Да' } });
});

it('asks only for the newest page again after the socket was away, and loses nothing that came meanwhile', async () => {
  const server = startPretendServer({ pushDelay: () => 0 });
  for (let count = 1; count <= 70; count++) server.write('7', { author: 'Пётр', text: `${count}` });
  const app = openPretendApp(server, 'Анна');
  act(() => app.open(chat));
  await pass();
  for (const _page of [1, 2]) {
    act(() => void app.chat().query.fetchPreviousPage());
    await pass();
  }
  expect(app.messages()).toHaveLength(70);
  const newestId = app.messages()[39]!._id;

  act(() => app.connection.cut());
  server.write('7', { author: 'Пётр', text: 'away' });
  await pass();
  server.received.length = 0;
  act(() => app.connection.reopen());
  await pass(70);
  act(() => void server.write('7', { author: 'Пётр', text: 'while loading' }));
  await pass();
  const pageParams = [{ messageId: newestId, first: 30 }, expect.objectContaining({ first: 30 })];
  expect(server.received).toMatchObject(pageParams.map((pageParam) => ({ variables: { pageParam } })));
  expect(shownBy(app)).toEqual(server.messagesOf('7').map(({ text }) => text));
});

it('sends again once, however often that is pressed', async () => {
  const server = startPretendServer({ fateOf });
  let app = openPretendApp(server, 'Анна');
  isOffline = true;
  act(() => app.open(chat));
  await pass();
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Кран' }));
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Раковина', ...photo }));
  await pass();
  app.end();
  for (const { $key } of app.messages()) forgetPhotos($key);
  isOffline = false;
  app = openPretendApp(server, 'Анна');
  act(() => app.open(chat));
  await pass();

  for (const message of app.messages())
    for (const _press of [1, 2]) {
      act(() => app.chat().resend(message));
      await pass(10);
    }
  await pass();
  expect(server.messagesOf('7').map(({ text }) => text)).toEqual(['Кран', 'Раковина']);
});

it('sends nothing that waits in the name of somebody who has signed in since', async () => {
  const signIn = (id: string) => setToken(issueToken(makeWorld(), aCustomer({ id })));
  await signIn('42');
  const server = startPretendServer({ fateOf: () => ({ isDone: true, isAnswered: true, ms: 5000 }) });
  const app = openPretendApp(server, 'Анна');
  act(() => app.open(chat));
  await pass(5000);
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Кран' }));
  act(() => app.chat().mutate({ chatId: '7', author, text: 'Раковина' }));
  await pass();
  await signIn('43');
  await pass(20_000);
  expect(server.messagesOf('7').map(({ text }) => text)).toEqual(['Кран']);
  expect(shownBy(app)).toEqual(['Кран', 'Раковина, error']);
});
