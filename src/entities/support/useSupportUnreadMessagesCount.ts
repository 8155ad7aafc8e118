import { selectUnreadMessagesCount, useMessengerUnreadMessagesCount } from '@entities/order-chats';
import { useSupportChatData } from './supportChatData';

/** How many messages of the support the customer has not seen; undefined while that is not known. */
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
