import type { QueryOptions } from '@core/gql/operationHooks';
import { logger } from '@core/logger';
import { useRtp } from '@core/network';
import type { MessengerChatsQuery } from './api/MessengerChats.generated';
import {
  type MessengerChatsSubscription,
  subscribeMessengerChatsSubscription,
} from './api/MessengerChatsSubscription.generated';
import {
  type MessengersChatsMessagesSubscription,
  subscribeMessengersChatsMessagesSubscription,
} from './api/MessengersChatsMessages.generated';
import { selectReplyMessagesNext } from './chatNews';
import { aboutChats, type Container, useMessengerChatsWithoutSubscription } from './chatsQuery';
import { useEventPublish, useLiveUpdates } from './eventBus';
import { selectSortedOrderReplies } from './reply';

const query = useMessengerChatsWithoutSubscription;

/** Which updates to receive from the server while the component is mounted. */
type Subscriptions = {
  /** New chats and messages. */
  withActual?: boolean;
  /** Which specialists are online. */
  withProfileStatus?: boolean;
};

type Options<Selected> = Omit<QueryOptions<MessengerChatsQuery, Selected>, 'enabled'> & {
  enabled?: boolean;
  subscriptions: Subscriptions;
};

/** An order's chats, kept up to date by the server. All components that read the same chats see the updates. */
export function useMessengerChats<Selected = MessengerChatsQuery>(
  { relType, relValue }: Container,
  { subscriptions, ...options }: Options<Selected>,
) {
  const { withActual = false, withProfileStatus = false } = subscriptions;
  const { enabled = true } = options;
  const variables = { relType, relValue };
  const publish = useEventPublish();
  const live = {
    query,
    variables,
    about: aboutChats(variables),
    enabled: enabled && withActual,
    topic: 'chats:update' as const,
  };
  useLiveUpdates(subscribeMessengerChatsSubscription, variables, {
    ...live,
    toPayload({ messengerChats }: MessengerChatsSubscription) {
      const chats = (messengerChats ?? []).filter((chat) => chat !== null);
      return chats.length > 0 ? { ...variables, canCreateNew: true, chats } : null;
    },
  });
  const messengersList = [{ messengerExtId: relValue, messengerType: relType }];
  useLiveUpdates(
    subscribeMessengersChatsMessagesSubscription,
    { messengersList, messengerType: relType, withInitialState: false },
    {
      ...live,
      toPayload(data: MessengersChatsMessagesSubscription) {
        const chats = selectReplyMessagesNext({ data }).map(
          ({ chatId, lastMessage, messageCountByType }) => ({
            _id: chatId,
            lastMessage,
            lastMessageId: lastMessage._id,
            lastMessageText: lastMessage.text,
            messageCountByType,
          }),
        );
        return chats.length > 0 ? { ...variables, chats } : null;
      },
    },
  );
  useRtp(
    'MSG_USER_STATUS_CHANGED',
    ({ extUserId: userId, status }) => {
      void publish('chat:user:update', { userId, status });
      logger.debug(
        { msgData: { userId, status, variables }, velto: live.about.velto },
        'MSG_USER_STATUS_CHANGED',
      );
    },
    { enabled: enabled && withProfileStatus, mainQueryKey: query.queryKey, variables },
  );
  return useMessengerChatsWithoutSubscription(variables, options);
}

/** An order's replies, newest first. */
export const useReplies = (orderId: string) =>
  useMessengerChats(
    { relType: 'ORDER', relValue: orderId },
    {
      select: selectSortedOrderReplies,
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true, withProfileStatus: true },
    },
  );
