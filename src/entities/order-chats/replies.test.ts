import { expect, it } from 'vitest';
import { type ChatNews, selectReplyMessagesNext, withNews } from './chatNews';
import {
  botChatFragmentMock,
  chatFragmentMock,
  chatWithHiddenStatusMock,
  messengerChatsMock,
  messengerChatsNextMock,
  newChatFragmentMock,
} from './chatSamples';
import {
  type Chat,
  type OrderReply,
  selectCurrentUser,
  selectIsOnlineProfileChatUser,
  selectReply,
  selectReplyByChatId,
  selectReplyByProfileId,
  selectSortedOrderReplies,
  selectSupportChatId,
} from './reply';

const { _id, msngrEnrich } = chatFragmentMock;
const lastMessage = chatFragmentMock.lastMessage!;

it('makes a specialist’s chat a reply', () => {
  expect(selectReply(chatFragmentMock)).toEqual({
    innerType: 'reply',
    chatId: _id,
    isVisible: true,
    lastMessageText: 'Могу приехать завтра после шести',
    lastMessageId: '17',
    lastMessage,
    lastMessageTime: '2026-03-14T10:00:00.000Z',
    messageCountByType: chatFragmentMock.messageCountByType,
    profileChatUserId: 'PROFILE-1001',
    profile: {
      id: '1001',
      name: 'Сергей П.',
      shortName: 'Сергей',
      model: 'SPECIALIST',
      avatar: 'https://cdn.example/1001.jpg',
      rank: '4,9',
      reviewsCount: 128,
      isOnline: true,
      onlineStatusText: 'в сети',
      isBanned: false,
      isVerified: true,
    },
  });
});

const aPicture = { ...lastMessage, __typename: 'ImageMessage' as const, caption: 'Кран' };
it.each<[Partial<Chat>, object | undefined]>([
  [{ _id: '' }, undefined],
  [{ type: 'MSNGR_ADMIN_CLIENT' }, undefined],
  [{ msngrEnrich: { ...msngrEnrich!, name: '' } }, undefined],
  [{ lastMessage: aPicture }, { lastMessageText: 'Кран' }],
  [{ lastMessage: { ...aPicture, caption: '', text: 'Кран' } }, { lastMessageText: 'Кран' }],
  [{ lastMessage: { ...aPicture, caption: '', text: '' } }, { lastMessageText: 'Фото' }],
  [{ lastMessage: { ...lastMessage, text: '' } }, { lastMessageText: 'Сообщение удалено' }],
  [{ lastMessage: null }, { lastMessageText: '', lastMessageTime: undefined }],
  [
    { users: [{}, null] },
    { profileChatUserId: undefined, profile: { model: 'SPECIALIST', rank: null, isOnline: false } },
  ],
])('reads a chat with %j', (fields, expected) => {
  const reply = selectReply({ ...chatFragmentMock, ...fields });
  if (expected) expect(reply).toMatchObject(expected);
  else expect(reply).toBeUndefined();
});

it('shows the replies without hidden chats, latest message first', () => {
  const at = (id: string, hour: number | null) => ({
    ...chatFragmentMock,
    _id: id,
    lastMessage: hour && { ...lastMessage, dateCreated: `2026-03-14T${hour}:00:00Z` },
  });
  const messengerChats = [
    at('none', null),
    at('early', 10),
    null,
    chatWithHiddenStatusMock,
    botChatFragmentMock,
    at('late', 12),
    at('between', 11),
  ] as Chat[];
  const idsOf = (replies: OrderReply[]) => replies.map(({ chatId }) => chatId);
  expect(idsOf(selectSortedOrderReplies({ messengerChats }))).toEqual(['late', 'between', 'early', 'none']);
  expect(selectSortedOrderReplies({ messengerChats: null })).toEqual([]);
});

it('finds one chat among all', () => {
  const hidden = chatWithHiddenStatusMock._id!;
  expect(selectReplyByChatId(messengerChatsMock, hidden)?.profile.id).toBe('1004');
  expect(selectReplyByProfileId(messengerChatsMock, '1004')?.chatId).toBe(hidden);
  expect(selectSupportChatId(messengerChatsMock)).toBe(botChatFragmentMock._id);
  expect(selectCurrentUser(messengerChatsMock, _id!)?.extUserId).toBe('1');
  expect(selectIsOnlineProfileChatUser(messengerChatsMock, _id!)).toBe(true);
  expect(selectIsOnlineProfileChatUser(messengerChatsMock, 'other')).toBeUndefined();
  expect(selectReplyByChatId({ messengerChats: null }, hidden)).toBeNull();
  expect(selectReplyByProfileId(messengerChatsMock, '')).toBeNull();
});

const counts = (value: number) => ({ messageCountByType: [{ type: 'PROFILE', value }] });
const aMessage = (id: string | null) => ({
  lastMessageId: id,
  lastMessage: { ...lastMessage, text: `№ ${id}` },
});

it.each<[known: Partial<Chat>, news: Partial<ChatNews>, change: Partial<Chat>]>([
  [counts(2), counts(3), counts(3)],
  [counts(2), counts(2), {}],
  [counts(2), counts(1), {}],
  [counts(0), counts(0), {}],
  [{ messageCountByType: null }, counts(1), counts(1)],
  [counts(2), { messageCountByType: null }, {}],
  [aMessage('17'), aMessage('18'), aMessage('18')],
  [aMessage('99'), aMessage('100'), aMessage('100')], // compared as strings, 100 would be smaller
  [aMessage('100'), aMessage('99'), {}],
  [aMessage('17'), aMessage(null), {}],
  [aMessage(null), aMessage('17'), aMessage('17')],
  [{}, { isVisible: false }, { isVisible: false }],
  [{}, { currentUser: null }, { currentUser: null }],
  [{}, { users: chatFragmentMock.users!.toReversed() }, { users: chatFragmentMock.users!.toReversed() }],
])('a chat with %j that hears of %j takes %j', (known, news, change) => {
  const chat = { ...chatFragmentMock, ...known };
  const others = [botChatFragmentMock, null];
  const changed = withNews({ messengerChats: [...others, chat] }, { chats: [{ _id, ...news }] });
  expect(changed).toEqual({ messengerChats: [...others, { ...chat, ...change }] });
});

it('adds a new chat once, if it is a whole and visible one', () => {
  const { messengerChats } = messengerChatsNextMock.data as { messengerChats: Chat[] };
  const known = messengerChatsMock;
  expect(withNews(known, { chats: messengerChats })).toEqual(known);
  for (const isVisible of [false, null])
    expect(withNews(known, { chats: [{ ...newChatFragmentMock, isVisible }], canCreateNew: true })).toEqual(
      known,
    );
  const longer = withNews(known, { chats: messengerChats, canCreateNew: true });
  expect(longer.messengerChats).toEqual([...known.messengerChats!, newChatFragmentMock]);
  expect(withNews(longer, { chats: messengerChats, canCreateNew: true })).toEqual(longer);
});

it('takes the last message of each specialist’s chat, if it can be shown', () => {
  const message = { ...aPicture, _id: '18', isUnread: true, containerId: _id };
  const chat = { _id, type: 'MSNGR_PREP_CLIENT', ...counts(3) };
  const chatsMessages = [
    { chat, messages: [{ ...message, _id: '17' }, message] },
    { chat, messages: [{ ...message, dateCreated: null }] },
    { chat, messages: [] },
    { chat: { ...chat, type: 'MSNGR_ADMIN_CLIENT' }, messages: [message] },
    null,
  ];
  const messenger = { messengerId: 'ORDER-812', messengerExtId: '812', chatsMessages };
  const select = (messengersMessages: (typeof messenger)[] | null) =>
    selectReplyMessagesNext({ data: { messengersMessages } });
  expect(select([messenger])).toEqual([{ chatId: _id, lastMessage: message, ...counts(3) }]);
  expect(select([{ ...messenger, messengerExtId: '' }])).toEqual([]);
  expect(select(null)).toEqual([]);
});
