import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { fetchAgainOnce } from '@core/event-bus';
import type { QueryOptions } from '@core/gql/operationHooks';
import { useRtp } from '@core/network';
import {
  type MessengerUnreadMessagesCountQuery,
  useMessengerUnreadMessagesCountQuery,
} from './api/MessengerUnreadMessagesCount.generated';
import type { Container } from './chatsQuery';
import { modifyQuery, useEventPublish } from './eventBus';

type UnreadAnswer = MessengerUnreadMessagesCountQuery;

declare module '@core/event-bus/topics' {
  interface Topics {
    'chats:unreadMessagesCount:update': Container & {
      chats: ({ _id: string; unreadMessageCount?: number | null } | null)[];
    };
  }
}

const findChat = (answer: UnreadAnswer | undefined, chatId: string) =>
  answer?.messengerChats?.find((chat) => chat?._id === chatId);

/** 0 if the chat is unknown. */
export const selectUnreadMessagesCount = (answer: UnreadAnswer | undefined, chatId: string): number =>
  findChat(answer, chatId)?.unreadMessageCount ?? 0;

/** Keyed by chat ID. */
export const selectUnreadMessagesMap = ({ messengerChats }: UnreadAnswer): Record<string, number> =>
  Object.fromEntries(
    (messengerChats ?? []).flatMap((chat) => (chat?._id ? [[chat._id, chat.unreadMessageCount ?? 0]] : [])),
  );

/** Reads the counts without subscribing to the server. Only events published in the app update them. */
export const useMessengerUnreadMessagesCountWithoutSubscriptions = modifyQuery(
  useMessengerUnreadMessagesCountQuery,
  {
    eventHandler({ subscribe, update }) {
      subscribe('chats:unreadMessagesCount:update', ({ relType, relValue, chats }) =>
        update({ relType, relValue }, (answer) => {
          for (const news of chats) {
            const chat = news && findChat(answer, news._id);
            if (chat && news.unreadMessageCount !== undefined)
              chat.unreadMessageCount = news.unreadMessageCount;
          }
        }),
      );
    },
  },
);

const query = useMessengerUnreadMessagesCountWithoutSubscriptions;

type Options<Selected> = QueryOptions<UnreadAnswer, Selected> & { subscriptions: { withActual?: boolean } };

/** The number of unread messages in each chat. */
export function useMessengerUnreadMessagesCount<Selected = UnreadAnswer>(
  { relType, relValue }: Container,
  { subscriptions: { withActual = false }, ...options }: Options<Selected>,
) {
  const variables = { relType, relValue };
  const queryKey = query.getKey(variables);
  const publish = useEventPublish();
  const cache = useQueryClient();
  const lookedFor = useRef(new Set<string>());

  /**
   * The server doesn't say where the chat belongs. If it is still missing after a refetch, it isn't one of these.
   */
  async function lookForNewChat(chatId: string) {
    const loading = cache.getQueryCache().find({ queryKey })?.promise;
    await loading?.catch(() => {}); // its response may be older than the chat
    const answer = cache.getQueryData(queryKey);
    if (!answer || findChat(answer, chatId) || lookedFor.current.has(chatId)) return;
    lookedFor.current.add(chatId);
    fetchAgainOnce(cache, queryKey);
  }

  useRtp(
    'MSG_MESSENGER_NOTIFY',
    ({ containerId, notShownCount: unreadMessageCount }) => {
      const chatId = `${containerId}`;
      void lookForNewChat(chatId);
      void publish('chats:unreadMessagesCount:update', {
        ...variables,
        chats: [{ _id: chatId, unreadMessageCount }],
      });
    },
    {
      enabled: withActual,
      mainQueryKey: query.queryKey,
      variables,
      onReconnect() {
        lookedFor.current.clear();
        fetchAgainOnce(cache, queryKey);
      },
    },
  );
  return useMessengerUnreadMessagesCountWithoutSubscriptions(variables, options);
}
