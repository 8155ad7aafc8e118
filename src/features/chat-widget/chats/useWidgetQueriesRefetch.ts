import { type Query, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';
import { useChatClient } from '../api/contexts';
import { type ChatProps, isChatWidgetQuery } from '../api/queryKeys';

/** Whether the cache holds something of the chat under this key, or the list that it is in. */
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

/** The socket may not notice in time that a phone was away for longer than this, in milliseconds. */
const LONG_ABSENCE = 3 * 60_000;

/**
 * News come by the socket, and only while a chat is open. So what is held of it is fetched again when the socket is back,
 * or the customer after a long absence, and counts as old once the chat is left.
 */
export function useWidgetQueriesRefetch(chatProps: ChatProps): void {
  const cache = useQueryClient();
  const chatClient = useChatClient();
  const refetch = useCallback(
    (filters: { stale?: true } = {}) => {
      const isOfChat = isOf(chatProps);
      // What is being fetched already is new enough.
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
