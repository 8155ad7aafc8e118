import { type Query, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useChatClient } from '../api/contexts';
import { type ChatProps, isChatWidgetQuery } from '../api/queryKeys';

/** Whether this is the list of chats about one subject. */
const isList = ({ queryKey }: Query): boolean => queryKey[2] === 'chats';

/** Whether the cached data under this key belongs to the chat, or is the list that contains it. */
const isOf =
  ({ chatId, relType, relValue }: ChatProps) =>
  (query: Query): boolean => {
    const [, container, part] = query.queryKey as [string, Partial<ChatProps>, string];
    return (
      isChatWidgetQuery(query.queryKey) &&
      container.relType === relType &&
      container.relValue === relValue &&
      (isList(query) || part === chatId)
    );
  };

/**
 * Updates arrive through the socket, and only while a chat is open. The cached data is therefore refetched when the
 * socket reconnects, and becomes stale once the chat is closed.
 */
export function useWidgetQueriesRefetch(chatProps: ChatProps) {
  const cache = useQueryClient();
  const chatClient = useChatClient();
  const actions = useMemo(() => {
    const isOfChat = isOf(chatProps);
    return {
      /** Refetches what is stale, or everything if `force` is true. Messages that are loading are new enough. */
      refetch: (force = false) =>
        cache.refetchQueries({
          predicate: (query) => {
            const { fetchStatus, isInvalidated } = query.state;
            const isLoading = fetchStatus === 'fetching' && !(force && isList(query));
            return isOfChat(query) && !isLoading && (force || isInvalidated);
          },
        }),
      /** Marks everything as stale. */
      invalidate: () => cache.invalidateQueries({ predicate: isOfChat, refetchType: 'none' }),
    };
  }, [cache, chatProps]);
  useEffect(() => {
    const { invalidate, refetch } = actions;
    if (chatClient.isOpened()) void refetch();
    const removers = [
      chatClient.onSockClose(() => void invalidate()),
      // Even what was fetched in the meantime may have missed something.
      chatClient.onSockOpen(() => void refetch(true)),
    ];
    return () => {
      removers.forEach((remove) => remove());
      void invalidate();
    };
  }, [actions, chatClient]);
  return actions;
}
