import { useMemo } from 'react';
import { useQueryCallbacks } from '@core/hooks';
import { onceForEach } from '@core/onceForEach';
import {
  type ChatHistory,
  type ChatProps,
  getChatMessagesKey,
  getChatState,
  type MessengerPage,
  useChatJoinSubscription,
  useChatQuery,
  useChatSubscription,
  useEnrichedMessages,
  useFirstUnreadMessageId,
  useMessagesQuery,
  useMessagesSubscription,
  useNotifyIsTypingRtpEvent,
  useReadMessagesMutation,
} from '../core';
import { useOptions } from '../options/useOptions';
import { createFakeSystemMessage } from './createFakeSystemMessage';
import { useRefetchOnReturn } from './useRefetchOnReturn';
import { useSpokenNews } from './useSpokenNews';

/** The content of an open chat, kept up to date. */
export function useOpenChat(chatProps: ChatProps) {
  const { behaviour, labels } = useOptions();
  const chatQuery = useChatQuery(chatProps);
  const chat = chatQuery.data;
  const history = useMessagesQuery(chatProps, behaviour);
  useHiddenAsRead(chatProps);

  // If the chat itself hasn't loaded, this waits for the current request, whatever happened to earlier ones.
  const isLoading = (!chat && chatQuery.isFetching) || history.isLoading;
  const isInvalid = !isLoading && (!chat || !history.data);
  const isClosed = !isLoading && !chat?.writable;

  const written = useEnrichedMessages(history.data?.pages, chat?.currentUser, behaviour);
  const messages = useMemo(() => {
    if (!isClosed) return written;
    const dateCreated = written.at(-1)?.dateCreated ?? undefined;
    const notice = { $key: 'chat-disabled-message', text: labels.chatDisabled, dateCreated };
    return [...written, createFakeSystemMessage(notice)];
  }, [isClosed, labels.chatDisabled, written]);

  useChatSubscription(chatProps, !isInvalid);
  useChatJoinSubscription(chatProps, !isInvalid);
  useMessagesSubscription(chatProps, !isInvalid);
  useNotifyIsTypingRtpEvent();
  useRefetchOnReturn(chatProps);

  // Messages from the last visit are shown at once, but only the server knows what has come since.
  const isReady = Boolean(chat) && !history.isFetching && !history.isError;
  const firstUnreadId = useFirstUnreadMessageId(
    messages,
    chat?.messagesCount,
    isReady,
    behaviour.unreadsPredicate,
  );
  useSpokenNews(messages, firstUnreadId !== undefined && !history.hasNextPage);
  return {
    state: getChatState({ isLoading, isInvalid, messagesLength: messages.length }),
    isClosed,
    currentUser: chat?.currentUser,
    messages,
    firstUnreadId,
    retry: () => {
      void chatQuery.refetch();
      void history.refetch();
    },
  };
}

/** Cached for each page, so that loading another one doesn't process all the messages again. */
const hiddenUnreadIds = onceForEach(({ messages }: MessengerPage) =>
  messages.filter(({ isHiddenDeleted, isUnread }) => isHiddenDeleted && isUnread).map(({ _id }) => _id),
);

/** Messages hidden as deleted are never seen, and would otherwise count as unread forever. */
function useHiddenAsRead(chatProps: ChatProps): void {
  const { mutate: read } = useReadMessagesMutation(chatProps);
  useQueryCallbacks(getChatMessagesKey(chatProps), {
    onSuccess: (history) => {
      const shownMessagesIds = (history as ChatHistory).pages.flatMap(hiddenUnreadIds);
      if (shownMessagesIds.length > 0) read({ shownMessagesIds });
    },
  });
}
