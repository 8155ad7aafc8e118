import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openPretendApp } from './pretendApp';
import { startPretendServer } from './pretendServer';

const chat = { relType: 'ORDER', relValue: '1', chatId: '1' } as const;
const specialist = (text: string) => ({ author: 'Специалист', text });
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => void vi.useFakeTimers({ now: new Date('2027-01-01T10:00:00Z') }));
afterEach(() => void vi.useRealTimers());

it.each([
  ['before the server listens, with a second request', { listenDelay: 1000, requests: 2 }],
  ['after that, with one', { listenDelay: 10, requests: 1 }],
])('shows what is written after the first page and %s', async (_when, { listenDelay, requests }) => {
  const server = startPretendServer({ listenDelay });
  server.write(chat.chatId, specialist('Здравствуйте'));
  const app = openPretendApp(server, 'Анна');
  app.open(chat);
  await pass(200);
  server.write(chat.chatId, specialist('Когда приехать?'));
  await pass(2000);
  expect(app.messages().map(({ text }) => text)).toEqual(['Здравствуйте', 'Когда приехать?']);
  expect(server.received).toHaveLength(requests);
  app.end();
});

it('still shows what was read when the connection is back and something new has come', async () => {
  const server = startPretendServer();
  for (const text of ['Здравствуйте', 'Сколько?']) server.write(chat.chatId, specialist(text));
  const app = openPretendApp(server, 'Анна');
  app.open(chat);
  await pass(2000);
  const { data } = app.chat().query;
  app.connection.cut();
  app.connection.reopen();
  await pass(2000);
  expect(app.chat().query.data).toBe(data); // nothing has to be drawn again

  app.connection.cut();
  server.write(chat.chatId, specialist('500')).isUnread = true;
  app.connection.reopen();
  await pass(2000);
  expect(app.messages().map(({ text }) => text)).toEqual(['Здравствуйте', 'Сколько?', '500']);
  app.end();
});

it('brings back nothing that has changed while a page was on its way', async () => {
  const server = startPretendServer({ fateOf: () => ({ isDone: true, isAnswered: true, ms: 1000 }) });
  for (const text of ['Дорого', '500', 'Приеду']) server.write(chat.chatId, specialist(text));
  const id = server.messagesOf(chat.chatId)[0]!._id!;
  const app = openPretendApp(server, 'Анна');
  const shown = () => app.messages().map(({ isDeleted, text }) => (isDeleted ? 'deleted' : text));
  app.open(chat);
  await pass(500);
  app.connection.tell('MSG_CHAT_REMOVED', { id });
  app.connection.tell('MSG_CHAT_WAS_READ', {} as never); // must not prevent the page from being shown
  server.edit(chat.chatId, 1, '600');
  server.write(chat.chatId, specialist('Завтра'));
  await pass(1000);
  expect(shown()).toEqual(['deleted', '600', 'Приеду', 'Завтра']);

  act(() => void app.chat().query.refetch());
  await pass(500);
  server.edit(chat.chatId, 1, '700');
  await pass(100);
  expect(shown()[1]).toBe('700');
  await pass(1000);
  expect(shown()[1]).toBe('700');
  app.end();
});
