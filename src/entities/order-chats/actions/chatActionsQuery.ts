import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ChatActionsFragmentFragment,
  type MessengerChatsActionsQuery,
  useMessengerChatsActionsQuery,
} from '../api/MessengerChatsActions.generated';
import {
  type MessengerChatsActionsSubscription,
  subscribeMessengerChatsActionsSubscription,
} from '../api/MessengerChatsActionsSubscription.generated';
import { aboutChats, type Container } from '../chatsQuery';
import { modifyQuery, useLiveUpdates } from '../eventBus';
import { selectChatAdditionalActions } from './allowedActions';

declare module '@core/event-bus/topics' {
  interface Topics {
    'chats:actions:update': Container & { chats: ChatActionsFragmentFragment[] };
    'chat:actions:refetch': Container;
  }
}

/** Updates the cached response. All actions of a chat are replaced at once. */
function applyNews(
  { messengerChats }: MessengerChatsActionsQuery,
  news: ChatActionsFragmentFragment[],
): void {
  for (const { _id, msngrEnrich } of news) {
    if (!messengerChats || !msngrEnrich) continue;
    const chat = messengerChats.find((each) => each?._id === _id);
    if (chat) chat.msngrEnrich = msngrEnrich;
    else messengerChats.push({ _id, msngrEnrich });
  }
}

/**
 * Reads the available chat actions without subscribing to the server. Only events published in the app update them.
 */
export const useMessengerChatsActionsWithoutSubscriptions = modifyQuery(useMessengerChatsActionsQuery, {
  eventHandler({ subscribe, update, refetch }) {
    subscribe('chats:actions:update', ({ relType, relValue, chats }) =>
      update({ relType, relValue }, (answer) => {
        if (answer) applyNews(answer, chats);
      }),
    );
    subscribe('chat:actions:refetch', refetch);
  },
});

const query = useMessengerChatsActionsWithoutSubscriptions;
export const getChatActionsKey = query.getKey;

type Options<Selected> = Omit<QueryOptions<MessengerChatsActionsQuery, Selected>, 'enabled'> & {
  enabled?: boolean;
  subscriptions: { withActual?: boolean };
};

/** The available actions in an order's chats, or in the support chat. */
export function useMessengerChatsActions<Selected = MessengerChatsActionsQuery>(
  { relType, relValue }: Container,
  { subscriptions: { withActual = false }, ...options }: Options<Selected>,
) {
  const { enabled = true } = options;
  const variables = { relType, relValue };
  useLiveUpdates(subscribeMessengerChatsActionsSubscription, variables, {
    query,
    variables,
    enabled: enabled && withActual,
    about: aboutChats(variables),
    topic: 'chats:actions:update',
    toPayload({ messengerChats }: MessengerChatsActionsSubscription) {
      const chats = (messengerChats ?? []).filter((chat) => chat !== null);
      return chats.length > 0 ? { ...variables, chats } : null;
    },
  });
  // Without these actions, the customer can't choose a specialist, so try a second time.
  return useMessengerChatsActionsWithoutSubscriptions(variables, { retry: 1, retryDelay: 2000, ...options });
}

export function useChatAdditionalActions({ orderId, chatId }: { orderId: string; chatId: string }) {
  const { data } = useMessengerChatsActions(
    { relType: 'ORDER', relValue: orderId },
    {
      select: (answer) => selectChatAdditionalActions(answer, chatId),
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true },
    },
  );
  return { data };
}
