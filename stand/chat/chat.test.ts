import { expect, it } from 'vitest';
import { answer } from '../answer';
import { writePng } from '../pictures/png';
import { changeSpecialist } from '../profile/changeSpecialist';
import { aContext, makeWorld } from '../world';
import { findChat } from './chats';
import { givePast } from './givePast';

const chatId = '8121001';

/** Анна's chat with a plumber about a leaking tap. The clock stands still. */
function openChat() {
  const world = makeWorld('customer', Date.parse('2026-03-14T12:00:00Z'));
  const [customer] = world.customers;
  const order = world.orders.find(({ id }) => id === '812')!;
  const specialist = world.specialists.find(({ id }) => id === '1001')!;
  const chat = findChat(world.chats, order, specialist.id)!;
  const events: string[] = [];
  world.events.on('push', (event) => events.push(event));
  world.events.on('chatsChanged', (_chats, event) => events.push(event));
  const ask = async (query: string, files = {}) => {
    const result = await answer({ query }, aContext({ world, customer, files }));
    return JSON.parse(JSON.stringify(result));
  };
  const say = async (text: string) => {
    const { data } = await ask(
      `mutation { sendMessage(input: { chatId: "${chatId}", text: "${text}" }) { published message { _id } } }`,
    );
    events.push('answer');
    return data.sendMessage;
  };
  const page = async (params: string) => {
    const { data } = await ask(`{
      messengerChatMessages(messengerType: ORDER, messengerExtId: "812", chatId: "${chatId}", page: { ${params} }) {
        hasPrev hasNext messages { _id }
      }
    }`);
    const { messages, ...more } = data.messengerChatMessages;
    const ids = messages.map(({ _id }: { _id: string }) => chat.messages.findIndex(({ id }) => id === _id));
    return { ...more, from: ids[0], to: ids.at(-1) };
  };
  return { ask, chat, events, meeting: { world, order, specialist }, page, say, world };
}

it('turns the pages of a long chat both ways', async () => {
  const { chat, meeting, page } = openChat();
  expect(await page('fromUnread: FIRST_ALL, first: 30')).toMatchObject({
    hasPrev: false,
    hasNext: false,
    to: 1,
  });
  givePast(meeting, 10_000);
  const idOf = (index: number) => chat.messages[index]!.id;
  const both = { hasPrev: true, hasNext: true };
  expect([
    await page('last: 30'),
    await page('fromUnread: FIRST_ALL, first: 30'),
    await page(`last: 30, messageId: "${idOf(9972)}"`),
    await page(`first: 30, messageId: "${idOf(9941)}"`),
    await page(`last: 30, messageId: "${idOf(5)}"`),
    await page(`first: 30, messageId: "${Number(idOf(50)) - 3}"`),
  ]).toEqual([
    { hasPrev: true, hasNext: false, from: 9972, to: 10_001 },
    { hasPrev: true, hasNext: false, from: 9972, to: 10_001 },
    { ...both, from: 9942, to: 9971 },
    { ...both, from: 9942, to: 9971 },
    { hasPrev: false, hasNext: true, from: 0, to: 4 },
    { ...both, from: 50, to: 79 },
  ]);
  Object.assign(chat.messages[40]!, { author: 'PROFILE', readBy: [] });
  expect(await page('fromUnread: FIRST_ALL, first: 30')).toEqual({ ...both, from: 40, to: 69 });
});

it("tells the sender of an own message before the answer or after it, and answers the last one's question", async () => {
  const { chat, events, say, world } = openChat();
  for (let count = 0; count < 8; count++) {
    await say('Сколько это стоит?');
    world.clock.pass(100);
  }
  const own = events.filter((event) => event === 'answer' || event === 'MSG_CHAT_RECEIVED').join();
  expect(own).toContain('answer,MSG_CHAT_RECEIVED');
  expect(own).toMatch(/(^|answer,)MSG_CHAT_RECEIVED,answer/);

  world.clock.pass(20_000);
  expect(events).toContain('MSG_IS_WRITING_TO_CHAT');
  expect(chat.messages.slice(2).map(({ author }) => author)).toEqual([...Array(8).fill('CLIENT'), 'PROFILE']);
  expect(chat.messages.at(-1)!.text).toContain('₽');
});

it('keeps photos with their sizes, and deletes them with their message', async () => {
  const { ask, chat, events } = openChat();
  const bytes = writePng(new Uint8Array(6), 3, [[0, 0, 0]]);
  const file = new File([new Uint8Array(bytes)], 'Кран.png', { type: 'image/png' });
  const photo = 'oFiles { host original width height }';
  const sent = await ask(
    `mutation { sendOFileToChat(input: { chatId: "${chatId}", caption: "Вот" }) {
      message { _id ... on ImageMessage { caption ${photo} } }
    } }`,
    { file },
  );
  const { _id, caption, oFiles } = sent.data.sendOFileToChat.message;
  expect({ caption, oFiles }).toEqual({
    caption: 'Вот',
    oFiles: [{ host: 'stand', original: expect.stringMatching(/^\/files\//), width: 3, height: 2 }],
  });
  await ask(`mutation { deleteMessage(input: { messageId: "${_id}" }) { published } }`);
  expect(events.at(-1)).toBe('MSG_CHAT_REMOVED');
  expect(chat.messages.at(-1)).toMatchObject({ isDeleted: true });
});

it('offers what can be done, and does it', async () => {
  const { ask, chat, meeting, say, world } = openChat();
  await say('Договорились!');
  world.clock.pass(20_000);
  const { buttons, id } = chat.messages.at(-1)!;
  expect(buttons).toMatchObject([{ _id: 'choose' }, { _id: 'choose-later' }]);
  const input = `{ chatId: "${chatId}", messageId: "${id}", actionId: "choose" }`;
  const { data } = await ask(
    `mutation { callMessageAction(input: ${input}) { action { _id uiStyle { type } } notificationMessage { level } } }`,
  );
  expect(data.callMessageAction).toEqual({
    action: { _id: 'choose', uiStyle: { type: 'disabled' } },
    notificationMessage: { level: 'SUCCESS' },
  });
  expect(meeting.order.appointedId).toBe('1001');

  changeSpecialist(world, { id: '1001', isBanned: true });
  expect(await say('Вы где?')).toEqual({ published: false, message: null });
});
