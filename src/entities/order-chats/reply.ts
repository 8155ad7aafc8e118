import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { nonNullable } from '@core/nonNullable';
import { onceForEach } from '@core/onceForEach';
import type { ChatFragmentFragment, MessengerChatsQuery } from './api/MessengerChats.generated';

export type Chat = ChatFragmentFragment;
type Chats = MessengerChatsQuery['messengerChats'];
type ChatUser = NonNullable<Chat['users']>[number];
type ProfileChatUser = Extract<ChatUser, { __typename: 'ProfileChatUser' }>;

/** A specialist's reply to an order: their chat with the customer. */
export type OrderReply = {
  innerType: 'reply';
  chatId: string;
  /** Empty if there is no message yet. Only replies with a text are listed. */
  lastMessageText: string;
  lastMessage: Chat['lastMessage'];
  /** A date and time. */
  lastMessageTime: string | undefined;
  profileChatUserId: string | undefined;
  profile: {
    id: string;
    name: string;
    shortName: string | null;
    model: string;
    avatar: string | null;
    rank: string | null;
    reviewsCount: number;
    isOnline: boolean;
    onlineStatusText: string | null;
    isBanned: boolean;
    isVerified: boolean;
  };
} & Pick<Chat, 'isVisible' | 'lastMessageId' | 'messageCountByType'>;

/** Whether a chat's user is the specialist. */
export const findProfileChatUser = (user: ChatUser | undefined): user is ProfileChatUser =>
  user?.__typename === 'ProfileChatUser';

function textOf(message: Chat['lastMessage']): string {
  if (!message) return '';
  if (message.__typename === 'ImageMessage') return message.caption || message.text || 'Фото';
  return message.text || 'Сообщение удалено';
}

function makeReply(chat: Partial<Chat>): OrderReply | undefined {
  const { _id: chatId, lastMessage = null, msngrEnrich } = chat;
  if (!chatId || chat.type !== 'MSNGR_PREP_CLIENT' || !msngrEnrich?.userId || !msngrEnrich.name)
    return undefined;
  const user = chat.users?.find(findProfileChatUser);
  const profile = user?.profile;
  return {
    innerType: 'reply',
    chatId,
    isVisible: chat.isVisible ?? null,
    lastMessageText: textOf(lastMessage),
    lastMessageId: chat.lastMessageId ?? null,
    lastMessage,
    lastMessageTime: lastMessage?.dateCreated ?? undefined,
    messageCountByType: chat.messageCountByType ?? null,
    profileChatUserId: user?._id ?? undefined,
    profile: {
      id: msngrEnrich.userId,
      name: msngrEnrich.name,
      shortName: profile?.shortName || null,
      model: profile?.model || 'SPECIALIST',
      avatar: resolveUrlWithoutProtocol(msngrEnrich.avatars?.avatar75x100) || null,
      rank: profile?.averageReviewsRank || null,
      reviewsCount: msngrEnrich.reviewsCount ?? 0,
      isOnline: user?.status === 'ONLINE',
      onlineStatusText: profile?.onlineStatus?.text || null,
      isBanned: profile?.isBanned ?? false,
      isVerified: profile?.isVrf ?? false,
    },
  };
}

const replyOf = onceForEach(makeReply);

/**
 * Returns undefined for chats that aren't replies, such as the support chat. The same chat object always gives the
 * same reply object, so that a new message only changes one of them.
 */
export const selectReply = (chat: Partial<Chat> | null | undefined): OrderReply | undefined =>
  chat ? replyOf(chat) : undefined;

const hiddenStatus = -10;

export const getWithoutHiddenChats = (chats: Chats | undefined): Chat[] =>
  (chats ?? []).filter(nonNullable).filter(({ status }) => status !== hiddenStatus);

/** Keyed by chat ID, in the order of the list. */
export const chatsToRepliesMap = (chats: Chats | undefined): Map<string, OrderReply> =>
  new Map(
    (chats ?? [])
      .map(selectReply)
      .filter(nonNullable)
      .map((reply) => [reply.chatId, reply]),
  );

export const selectOrderReplies = ({ messengerChats }: MessengerChatsQuery) =>
  chatsToRepliesMap(getWithoutHiddenChats(messengerChats));

const timeOf = ({ lastMessageTime }: OrderReply) => (lastMessageTime ? Date.parse(lastMessageTime) : 0);

/** Newest message first. Chats without messages come last. */
export const selectSortedOrderReplies = (answer: MessengerChatsQuery): OrderReply[] =>
  [...selectOrderReplies(answer).values()].toSorted((one, other) => timeOf(other) - timeOf(one));

/** Includes hidden chats. */
export const selectReplyByChatId = (answer: MessengerChatsQuery, chatId: string): OrderReply | null =>
  chatsToRepliesMap(answer.messengerChats).get(chatId) ?? null;

/** Includes hidden chats. */
export const selectReplyByProfileId = (answer: MessengerChatsQuery, profileId: string): OrderReply | null =>
  [...chatsToRepliesMap(answer.messengerChats).values()].find(({ profile }) => profile.id === profileId) ??
  null;

export const selectSupportChatId = ({ messengerChats }: MessengerChatsQuery): string | undefined =>
  messengerChats?.find((chat) => chat?.type === 'MSNGR_ADMIN_CLIENT')?._id || undefined;

const findChat = (answer: MessengerChatsQuery | undefined, chatId: string) =>
  answer?.messengerChats?.find((chat) => chat?._id === chatId);

/** The customer's own user in a chat. */
export const selectCurrentUser = (answer: MessengerChatsQuery | undefined, chatId: string) =>
  findChat(answer, chatId)?.currentUser ?? undefined;

/** Undefined while the chat is unknown. */
export const selectIsOnlineProfileChatUser = (
  answer: MessengerChatsQuery | undefined,
  chatId: string,
): boolean | undefined => {
  const users = findChat(answer, chatId)?.users;
  return users ? users.find(findProfileChatUser)?.status === 'ONLINE' : undefined;
};
