import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePersistCallback, usePrevious } from '@core/hooks';
import type { ListRef } from '@libs/uikit-rn';
import {
  CHAT_EVENTS,
  ChatContext,
  type ChatContextValue,
  type ChatOptions,
  type ChatProps,
  type ChatUser,
  eventReporter,
  getChatMessagesKey,
  getUnreadsBadge,
  noop,
  useFailedMessages,
  useMessageActionHandler,
  useMessagesQuery,
  useOnUpdateLayoutEffect,
  useReadMessagesMutation,
  type WidgetMessage,
} from '../core';
import { useHandlers } from '../handlers/useHandlers';
import { HoldArea } from '../menu/HoldArea';
import { useOptions } from '../options/useOptions';
import { MessageFailedActions } from './MessageFailedActions';
import { MessageList } from './MessageList';
import { contextMenuActionHandler } from './messageMenu';
import { ScrollContainer, type ScrollContainerHandle } from './ScrollContainer';
import { withEarlierUnread } from './shownIds';

type ChatCanvasProps = {
  chatProps: ChatProps;
  /** All loaded messages, oldest first. */
  messages: readonly WidgetMessage[];
  /** From `useFirstUnreadMessageId`. */
  firstUnreadId?: string | null;
  /** The customer. */
  currentUser: ChatUser;
};

/** The messages of an open chat. */
export function ChatCanvas({ chatProps, messages, firstUnreadId, currentUser }: ChatCanvasProps) {
  const { behaviour } = useOptions();
  const list = useRef<ListRef>(null);
  const scroll = useRef<ScrollContainerHandle>(null);
  const { loadOlder, loadNewer, hasOlder } = useMorePages(chatProps, behaviour);
  const { mutate: read } = useReadMessagesMutation(chatProps);
  const { resend, cancel } = useFailedMessages(chatProps);
  const context = useMessageCallbacks(chatProps);
  const unreadCount = messages.filter(behaviour.unreadsPredicate).length;
  const startId = getStartId(behaviour, firstUnreadId);
  useFollowing(messages.at(-1), startId, currentUser, () => scroll.current);
  return (
    <View style={styles.canvas}>
      <ChatContext value={context}>
        <ScrollContainer
          ref={scroll}
          listRef={list}
          scrollButtonBadge={getUnreadsBadge(unreadCount)}
          onMessagesShown={(ids) => read({ shownMessagesIds: withEarlierUnread(ids, messages) })}
        >
          <MessageFailedActions onResend={resend} onCancel={cancel}>
            {(ask) => (
              <HoldArea>
                <MessageList
                  ref={list}
                  messages={messages}
                  firstUnreadId={firstUnreadId}
                  startId={startId}
                  hasPrevPage={hasOlder}
                  onEndReached={loadOlder}
                  onNewestReached={loadNewer}
                  onFailedPress={ask}
                />
              </HoldArea>
            )}
          </MessageFailedActions>
        </ScrollContainer>
      </ChatContext>
    </View>
  );
}

type Behaviour = ChatOptions['behaviour'];

function getStartId({ initialScroll, highlightMessageId }: Behaviour, firstUnreadId?: string | null) {
  if (initialScroll === 'unread') return firstUnreadId;
  return initialScroll === 'messageId' ? highlightMessageId : undefined;
}

/** Older messages load when the reader scrolls to them. Newer ones load until there are no more. */
function useMorePages(chatProps: ChatProps, { initialScroll, highlightMessageId }: Behaviour) {
  const query = useMessagesQuery(chatProps, { initialScroll, highlightMessageId });
  const { hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = query;
  const { hasPreviousPage, isFetching, isFetchPreviousPageError, fetchPreviousPage } = query;
  const cache = useQueryClient();
  const oldestId = query.data?.pages[0]?.loaded?.first;
  // The oldest message when the reader reached it. The list can't scroll any further there, so it won't ask again if a
  // refresh delays or interrupts the loading of older ones.
  const reachedId = useRef<string | null | undefined>(null);
  const loadWanted = usePersistCallback(() => {
    if (!hasPreviousPage || reachedId.current !== oldestId) return;
    if (cache.isFetching({ queryKey: getChatMessagesKey(chatProps) }) > 0) return;
    void fetchPreviousPage();
  });
  const canLoadNewer = hasNextPage && !isFetchingNextPage;
  useEffect(() => {
    // After a failure, wait for the connection or for the reader to reach the end. Otherwise this would keep trying
    // forever.
    if (canLoadNewer && !isFetchNextPageError) void fetchNextPage();
  }, [canLoadNewer, isFetchNextPageError, fetchNextPage]);
  useEffect(() => {
    if (!isFetching && !isFetchPreviousPageError) loadWanted();
  }, [isFetching, isFetchPreviousPageError, loadWanted]);
  return {
    hasOlder: hasPreviousPage,
    loadOlder: () => {
      reachedId.current = oldestId;
      loadWanted();
    },
    loadNewer: () => {
      if (canLoadNewer) void fetchNextPage();
    },
  };
}

/** Always scrolls to the customer's own new messages, but to others only if the reader is at the end. */
function useFollowing(
  newest: WidgetMessage | undefined,
  startId: string | null | undefined,
  currentUser: ChatUser,
  getScroll: () => ScrollContainerHandle | null,
) {
  const { disableStickyScrollFrom } = useOptions().behaviour;
  const startedAt = usePrevious(startId);
  useOnUpdateLayoutEffect(() => {
    const scroll = getScroll();
    if (!newest || !scroll) return;
    if (newest.$state === 'send') return scroll.scrollToBottom();
    if (newest.isUnread)
      eventReporter.report({ type: CHAT_EVENTS.MESSAGE_RECIEVED, level: 'INFO', details: newest });
    // Otherwise, this would scroll past the message at which the list has just opened.
    if ((startId && startId !== startedAt) || disableStickyScrollFrom === 'all') return;
    const blocked = disableStickyScrollFrom === 'none' ? [] : disableStickyScrollFrom;
    const isOwn = newest.author._id === currentUser._id;
    if ((isOwn && blocked.includes('currentUser')) || blocked.includes(newest.author.extUserType)) return;
    if (scroll.isNeedScrollToNewMessages()) scroll.scrollToBottom();
    // The server's copy of a message has the same key as ours.
  }, [newest?.$key, currentUser._id]);
}

function useMessageCallbacks(chatProps: ChatProps): ChatContextValue {
  const handlers = useHandlers();
  const { ignoreMessageActionPredicate } = useOptions().behaviour;
  const { isLoading, onMessageAction } = useMessageActionHandler(
    chatProps,
    handlers,
    ignoreMessageActionPredicate,
  );
  const { messageImageViewHandler } = handlers;
  return useMemo(
    () => ({
      isAdminMode: false,
      isMessageActionLoading: isLoading,
      onMessageAction: (...pressed) => void onMessageAction(...pressed),
      onMessageContextMenuAction: (id, message) => void contextMenuActionHandler(id, message),
      onMessageDelete: noop,
      onMessageEdit: noop,
      onMessageImage: messageImageViewHandler,
    }),
    [isLoading, onMessageAction, messageImageViewHandler],
  );
}

const styles = StyleSheet.create({ canvas: { flex: 1 } });
