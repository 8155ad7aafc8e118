import {
  type Chat,
  findProfileChatUser,
  selectUnreadMessagesCount,
  useMessengerUnreadMessagesCount,
} from '@entities/order-chats';

type Chats = (Pick<Chat, '_id' | 'users'> | null)[] | null;
type UnreadAnswer = Parameters<typeof selectUnreadMessagesCount>[0];

type Conversation = {
  chatId: string;
  /** The specialist in this chat. */
  prepId?: string;
  /** The specialist chosen for the order. */
  appointedPrepId?: string;
  /** The order's chats. */
  replies?: { messengerChats: Chats };
};

/**
 * The number of unread messages elsewhere. Once a specialist is chosen, only theirs count; before that, those of
 * all other chats.
 */
export function selectUnreadMessages({
  response,
  chatId,
  prepId,
  appointedPrepId,
  replies,
}: Conversation & { response?: UnreadAnswer }): number {
  const counts = response?.messengerChats;
  if (!counts || appointedPrepId === prepId) return 0;
  if (appointedPrepId) {
    const isTheirs = (chat: NonNullable<Chats>[number]) =>
      chat?.users?.some((user) => findProfileChatUser(user) && user.extUserId === appointedPrepId);
    const theirId = replies?.messengerChats?.find(isTheirs)?._id;
    return theirId ? selectUnreadMessagesCount(response, theirId) : 0;
  }
  return counts
    .filter((chat) => chat?._id && chat._id !== chatId && chat.type !== 'MSNGR_ADMIN_CLIENT')
    .reduce((sum, chat) => sum + (chat?.unreadMessageCount ?? 0), 0);
}

export function useMessagesUnreadCounter({
  orderId,
  ...conversation
}: Conversation & { orderId: string }): number {
  const { data = 0 } = useMessengerUnreadMessagesCount(
    { relType: 'ORDER', relValue: orderId },
    {
      select: (response) => selectUnreadMessages({ response, ...conversation }),
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true },
    },
  );
  return data;
}
