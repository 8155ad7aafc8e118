import { expect, it, vi } from 'vitest';
import { GqlError, type Rtp } from '@core/network';
import { aServerMessage, aUser } from '../history/pretendServer';
import { initChatClient } from './chatClient';
import type { MessageFragmentFragment } from './ChatWidgetMessages.generated';
import { useChatWidgetMessengerChatsQuery } from './ChatWidgetMessengerChats.generated';
import { getChatMessagesKey, getChatsKey, isChatWidgetQuery } from './queryKeys';
import { parseMessage, parseMessages, parseMessengerChats } from './records';

const photos = aServerMessage('5', { author: 'Анна', text: 'Кран', photos: 1 });

it('makes records of messages, and leaves out what can not be shown', () => {
  const text = aServerMessage('4', { author: 'Анна', text: '' });
  const messages = parseMessages([
    { ...text, text: null, whoRead: [aUser('Пётр'), { ...aUser('Бот'), extUserType: '' }] },
    { ...text, author: { ...aUser('Анна'), extUserId: '' } },
    { ...text, __typename: 'VoiceMessage' },
    { ...text, __typename: 'FormatMessage', formattedText: null },
    null,
  ] as MessageFragmentFragment[]);
  expect(messages).toMatchObject([
    {
      $key: '4',
      text: '',
      whoRead: [{ _id: 'Пётр', extUserId: 'Пётр', extUserType: 'CLIENT' }],
      actions: [],
    },
    { __typename: 'FormatMessage', formattedText: '' },
  ]);
});

it('names the photos of a message by its key, those of other chats first', () => {
  const file = { _id: '1', host: 'files', original: '/1' };
  const message = { ...photos, caption: null, iFiles: [file, { ...file, host: '' }] } as typeof photos;
  const parsed = parseMessage(message, 'mine');
  expect(parsed).toMatchObject({ $key: 'mine', caption: '' });
  expect(parsed).not.toHaveProperty('oFiles');
  expect(parsed?.images).toMatchObject([
    {
      $key: 'mine-1-image',
      previewUrl: expect.stringMatching(/^https?:\/\/files\/1-ppage300\.jpg$/),
      width: null,
    },
    { $key: 'mine-50-image', width: 40 },
  ]);
});

it('makes records of chats', () => {
  const action = {
    _id: 'choose',
    actionParams: [{ name: 'a', value: '1' }, { name: 'b', value: '' }, null],
    actionType: null,
    name: null,
    nameShort: null,
    chatId: null,
    url: null,
    wizard: null,
  };
  const chat = {
    _id: '7',
    type: 'MSNGR_PREP_CLIENT',
    status: 0,
    writable: true,
    isActive: true,
    isVisible: true,
    isMember: true,
    messagesCount: 1,
    unreadMessageCount: 0,
    msngrEnrich: { actions: [action, { ...action, _id: null }] },
    currentUser: aUser('Анна'),
  };
  const chats = parseMessengerChats([chat, { ...chat, type: '' }, { ...chat, _id: '8', msngrEnrich: null }]);
  expect(chats).toMatchObject([
    { _id: '7', msngrEnrich: { actions: [{ _id: 'choose', actionParams: [{ name: 'a', value: '1' }] }] } },
    { _id: '8', msngrEnrich: undefined },
  ]);
  expect(parseMessengerChats(null)).toBeUndefined();
});

it('gives the error of a refused request as a result, and rejects with any other failure', async () => {
  const request = vi.fn<() => Promise<unknown>>();
  const client = initChatClient({} as Rtp, { request } as never);
  const refused = new GqlError(['No']);
  const list = [{ message: 'No' }];
  request.mockRejectedValueOnce(refused).mockRejectedValueOnce(list).mockResolvedValueOnce('data');
  expect(await client.fetchGql('query', {})).toEqual({ data: null, errors: [refused] });
  await expect(client.fetchGql('query', {})).rejects.toBe(list);
  expect(await client.fetchGql('query', {})).toEqual({ data: 'data' });
});

it('keeps the chats of an order under one key, and each one’s messages under its own', () => {
  const [one, other] = ['7', '8'].map((chatId) => ({ relType: 'ORDER', relValue: '812', chatId }) as const);
  expect(getChatsKey(one!)).toEqual(getChatsKey(other!));
  expect(getChatMessagesKey(one!)).toEqual([
    'chat-widget',
    { relType: 'ORDER', relValue: '812' },
    '7',
    'messages',
  ]);
  expect([getChatsKey(one!), ['chat-widget'], ['orders', 1], 'chat-widget'].map(isChatWidgetQuery)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

it('refuses to run an operation of a chat in any other way', async () => {
  const fetch = useChatWidgetMessengerChatsQuery.fetcher({ relType: 'ORDER', relValue: '812' });
  await expect(fetch()).rejects.toBe('Используй chatClient.fetchGql в этом проекте!');
});
