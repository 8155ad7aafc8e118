import { selectUnreadMessagesCount, useMessengerUnreadMessagesCount } from '@entities/order-chats';
import { useSupportChatData } from './supportChatData';

/** The number of unread messages from support, or undefined if unknown. */
export function useSupportUnreadMessagesCount(): number | undefined {
  const { relType = 'INTERCOM', relValue = '', chatId = '' } = useSupportChatData().data ?? {};
  const { data } = useMessengerUnreadMessagesCount(
    { relType, relValue },
    {
      subscriptions: { withActual: true },
      enabled: Boolean(chatId && relValue),
      select: (answer) => selectUnreadMessagesCount(answer, chatId),
      notifyOnChangeProps: ['data'],
    },
  );
  return data;
}
