// Sample chats for tests, as the server sends them.
import type { MessengerChatsQuery } from './api/MessengerChats.generated';
import type { MessengerChatsSubscription } from './api/MessengerChatsSubscription.generated';
import type { Chat } from './reply';

/** A chat in which a specialist has written twice about an order, and the customer once. */
export const chatFragmentMock: Chat = {
  _id: '8121001',
  type: 'MSNGR_PREP_CLIENT',
  status: 0,
  isVisible: true,
  lastMessageId: '17',
  lastMessage: {
    __typename: 'TextMessage',
    authorId: 'PROFILE-1001',
    dateCreated: '2026-03-14T10:00:00.000Z',
    text: 'Могу приехать завтра после шести',
  },
  messageCountByType: [
    { type: 'CLIENT', value: 1 },
    { type: 'PROFILE', value: 2 },
  ],
  msngrEnrich: {
    userId: '1001',
    userType: 'PROFILE',
    userTypeName: 'Специалист',
    name: 'Сергей П.',
    avatars: { default: '//cdn.example/1001.jpg', avatar75x100: '//cdn.example/1001.jpg' },
    reviewsCount: 128,
  },
  users: [
    {},
    {
      __typename: 'ProfileChatUser',
      _id: 'PROFILE-1001',
      status: 'ONLINE',
      extUserId: '1001',
      profile: {
        averageReviewsRank: '4,9',
        model: 'SPECIALIST',
        onlineStatus: { text: 'в сети' },
        abbreviatedName: 'Сергей П.',
        isVrf: true,
        shortName: 'Сергей',
        isBanned: false,
      },
    },
  ],
  currentUser: {
    _id: 'CLIENT-1',
    extUserId: '1',
    extUserType: 'CLIENT',
    status: 'ONLINE',
    userMsngrEnrich: { name: 'Анна', userTypeName: 'Клиент' },
  },
};

/** The support chat. */
export const botChatFragmentMock: Chat = {
  ...chatFragmentMock,
  _id: '1',
  type: 'MSNGR_ADMIN_CLIENT',
  msngrEnrich: null,
  users: [{}],
};

/** A chat with another specialist. */
const aChatWith = (profileId: string, fields?: Partial<Chat>): Chat => ({
  ...chatFragmentMock,
  _id: `812${profileId}`,
  msngrEnrich: { ...chatFragmentMock.msngrEnrich!, userId: profileId },
  ...fields,
});

export const chatWithoutActionsMock = aChatWith('1002', { status: -1 });
export const chatWithoutCurrentUserMock = aChatWith('1003', { currentUser: null });
export const chatWithHiddenStatusMock = aChatWith('1004', { currentUser: null, status: -10 });
export const newChatFragmentMock = aChatWith('1005', { lastMessageId: null, lastMessage: null });

export const messengerChatsMock: MessengerChatsQuery = {
  messengerChats: [
    botChatFragmentMock,
    chatFragmentMock,
    chatWithoutActionsMock,
    chatWithoutCurrentUserMock,
    chatWithHiddenStatusMock,
  ],
};

/** A new chat, as the server announces it. */
export const messengerChatsNextMock: { data: MessengerChatsSubscription } = {
  data: { messengerChats: [newChatFragmentMock] },
};
