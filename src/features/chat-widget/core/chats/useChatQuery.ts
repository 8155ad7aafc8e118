import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query';
import { useCallback } from 'react';
import { sendQuery } from '@core/gql/sendQuery';
import { dataOf } from '../api/chatClient';
import { ChatWidgetMessengerChatsDocument } from '../api/ChatWidgetMessengerChats.generated';
import { useChatClient } from '../api/contexts';
import { type ChatContainer, type ChatProps, DEFAULT_QUERY_OPTIONS, getChatsKey } from '../api/queryKeys';
import { parseMessengerChats, type WidgetChat } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { collectRevisions } from '../history/revisions';

/** All chats about one subject. */
export type MessengerChats = { chats: WidgetChat[] };
type Options<Data> = Omit<UseQueryOptions<MessengerChats, unknown, Data>, 'queryKey' | 'queryFn'>;
export type ChatQueryOptions<Data = WidgetChat | undefined> = Omit<Options<Data>, 'select'>;

export function useMessengerChatsQuery<Data = MessengerChats>(
  { relType, relValue }: ChatContainer,
  options?: Options<Data>,
) {
  const chatClient = useChatClient();
  const cache = useQueryClient();
  const load = useFetcherLog(
    async (variables: ChatContainer): Promise<MessengerChats> => {
      const revisions = collectRevisions<MessengerChats>(cache, getChatsKey(variables));
      const answer = dataOf(
        await sendQuery((signal) =>
          chatClient.fetchGql(ChatWidgetMessengerChatsDocument, variables, { signal }),
        ),
      );
      const chats = parseMessengerChats(answer.messengerWithChats?.chats);
      if (!chats?.length) throw new Error('No chats returned');
      return revisions.reduce((revised, revise) => revise(revised), { chats });
    },
    ['CHATS_LOADING', 'CHATS_LOADING_SUCCESS', 'CHATS_LOADING_ERROR'],
    { trackRefetches: true },
  );
  return useQuery({
    ...DEFAULT_QUERY_OPTIONS,
    ...options,
    queryKey: getChatsKey({ relType, relValue }),
    queryFn: () => load({ relType, relValue }),
  });
}

/**
 * A chat, or the part chosen by `select`. Undefined if the chat doesn't exist. All components that request chats
 * about the same subject share one request.
 */
export function useChatQuery<Data = WidgetChat | undefined>(
  { chatId, ...container }: ChatProps,
  options?: ChatQueryOptions<Data>,
  select?: (chat: WidgetChat | undefined) => Data,
) {
  const selectChat = useCallback(
    ({ chats }: MessengerChats) => {
      const chat = chats.find(({ _id }) => _id === chatId);
      return select ? select(chat) : (chat as Data);
    },
    [chatId, select],
  );
  return useMessengerChatsQuery(container, { ...options, select: selectChat });
}
