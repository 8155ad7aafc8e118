// The only cached list of an order's chats. Only the handlers here change it: to report a change, publish it.
import { original } from 'immer';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import {
  type MessengerChatsQuery,
  type MessengerChatsQueryVariables,
  useMessengerChatsQuery,
} from './api/MessengerChats.generated';
import { type ChatNews, withNews } from './chatNews';
import { modifyQuery } from './eventBus';
import { findProfileChatUser } from './reply';

/** What the chats belong to: an order, identified by its ID, or support. */
export type Container = MessengerChatsQueryVariables;

declare module '@core/event-bus/topics' {
  interface Topics {
    'chats:update': Container & { chats: ChatNews[]; canCreateNew?: boolean };
    'chat:user:update': { userId: string; status: string };
  }
}

/** For log entries. */
export const aboutChats = ({ relValue }: Container) => ({
  tags: ['#order', 'chatAPI'],
  velto: { order: { id: relValue } },
});

function setStatus({ messengerChats }: MessengerChatsQuery, profileId: string, status: string): void {
  for (const chat of messengerChats ?? []) {
    const user = chat?.msngrEnrich?.userId === profileId && chat.users?.find(findProfileChatUser);
    if (user) user.status = status;
  }
}

/** Reads the chats without subscribing to the server. Only events published in the app update them. */
export const useMessengerChatsWithoutSubscription = modifyQuery(useMessengerChatsQuery, {
  processResult({ data, variables }) {
    const queryKey = useMessengerChatsQuery.getKey(variables);
    const { velto } = aboutChats(variables);
    logger.debug({ msgData: { data, variables, queryKey }, velto }, 'useMessengerChatsQuery');
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    logger.error(
      {
        error,
        msgData: { variables, queryKey: useMessengerChatsQuery.getKey(variables) },
        event: { action: 'messengerChatsQuery' },
        ...aboutChats(variables),
      },
      'useMessengerChatsQuery',
    );
  },
  eventHandler({ subscribe, update, queryClient }) {
    subscribe('chats:update', ({ relType, relValue, ...news }) => {
      const chatsSimple = news.chats.map(({ _id, lastMessageId, messageCountByType }) => ({
        chatId: _id,
        lastMessageId,
        messageCountByTypeProfile: messageCountByType?.find((count) => count?.type === 'PROFILE')?.value,
      }));
      logger.debug({ msgData: { chatsSimple } }, 'chats:update messageCountByTypeProfile');
      // Doesn't use the draft: searching it would copy every chat.
      update({ relType, relValue }, (answer) => answer && withNews(original(answer), news));
    });
    // A specialist may have chats about several orders.
    subscribe('chat:user:update', ({ userId, status }) => {
      const [name] = useMessengerChatsQuery.getKey({} as Container);
      for (const { queryKey } of queryClient.getQueryCache().findAll({ queryKey: [name] }))
        update(queryKey[1] as Container, (answer) => {
          if (answer) setStatus(answer, userId, status);
        });
    });
  },
});
