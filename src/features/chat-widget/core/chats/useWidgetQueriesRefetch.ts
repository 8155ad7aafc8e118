import { type Query, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';
import { useChatClient } from '../api/contexts';
import { type ChatProps, isChatWidgetQuery } from '../api/queryKeys';

/** Whether the cached data under this key belongs to the chat, or is the list that contains it. */
const isOf =
  ({ chatId, relType, relValue }: ChatProps) =>
  ({ queryKey }: Query): boolean => {
    const [, container, part] = queryKey as [string, Partial<ChatProps>, string];
    return (
      isChatWidgetQuery(queryKey) &&
      container.relType === relType &&
      container.relValue === relValue &&
      (part === 'chats' || part === chatId)
    );
  };

/** In milliseconds. After a longer absence, the socket may not notice in time that the phone was away. */
const LONG_ABSENCE = 3 * 60_000;

/**
 * Updates arrive through the socket, and only while a chat is open. The cached data is therefore refetched when the
 * socket reconnects or the customer returns after a long absence, and becomes stale once the chat is closed.
 */
export function useWidgetQueriesRefetch(chatProps: ChatProps): void {
  const cache = useQueryClient();
  const chatClient = useChatClient();
  const refetch = useCallback(
    (filters: { stale?: true } = {}) => {
      const isOfChat = isOf(chatProps);
      // Data that is already being fetched is new enough.
      const predicate = (query: Query) => isOfChat(query) && query.state.fetchStatus !== 'fetching';
      void cache.refetchQueries({ ...filters, predicate });
    },
    [cache, chatProps],
  );
  useEffect(() => {
    if (chatClient.isOpened()) refetch({ stale: true });
    const stopListening = chatClient.onSockOpen(() => refetch());
    return () => {
      stopListening();
      void cache.invalidateQueries({ predicate: isOf(chatProps), refetchType: 'none' });
    };
  }, [cache, chatClient, chatProps, refetch]);
  useEffect(() => {
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (leftAt !== undefined && Date.now() - leftAt > LONG_ABSENCE) refetch();
      leftAt = undefined;
    });
    return () => subscription.remove();
  }, [refetch]);
}
