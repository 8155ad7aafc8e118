import { type ComponentProps, type Ref, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useAsOfNow } from '@core/hooks';
import { List, type ListRef, Spinner, TOKENS } from '@libs/uikit-rn';
import { getReadableDate, type WidgetMessage } from '../core';
import { MessageItem, type MessageItemProps } from '../message/MessageItem';
import { MessageListSeparator } from './MessageListSeparator';
import { indexOfMessage, isSameRow, type MessageRow, messageRows } from './messageRows';
import { useMessagesReadObserverContext } from './MessagesReadObserver';
import { useScrollContext } from './ScrollContainer';
import { useListedMessages } from './useListedMessages';

export const CHAT_LIST_SCROLL_VIEW_LOCATOR = 'chat_list_scroll_view';

/** A multiple of the list's height. */
const NEAR = 0.1;

type MessageListProps = Pick<MessageItemProps, 'onFailedPress'> & {
  ref?: Ref<ListRef>;
  /** Oldest first. */
  messages: readonly WidgetMessage[];
  /** The first unread message when the chat was opened. */
  firstUnreadId?: string | null;
  /** The message at which to open the list. By default, it opens at the end. */
  startId?: string | null;
  /** Called when the reader approaches the oldest message. */
  onEndReached: () => void;
  /** Called when the reader reaches the newest message. */
  onNewestReached?: () => void;
  /** Whether there are older messages than these. */
  hasPrevPage: boolean;
};

export function MessageList({
  ref,
  messages,
  firstUnreadId,
  startId,
  onEndReached,
  onNewestReached,
  hasPrevPage,
  onFailedPress,
}: MessageListProps) {
  const { isFarFromEnd, onScroll } = useScrollContext();
  const { onViewableItemsChanged } = useMessagesReadObserverContext();
  const { listed, isWhole, listOlder } = useListedMessages(messages, startId);
  const today = useAsOfNow(startOfToday);
  const rows = messageRows(listed, { today, firstUnreadId });
  const showOlder = isWhole ? onEndReached : listOlder;
  // Messages that are merely hidden can be added immediately, so the reader never sees the list end.
  const near = isWhole ? NEAR : 1;
  const start = useStart(rows, startId, isFarFromEnd);
  return (
    <List
      ref={ref}
      testID={CHAT_LIST_SCROLL_VIEW_LOCATOR}
      data={rows}
      keyExtractor={keyOf}
      itemsAreEqual={isSameRow}
      renderItem={({ item }: { item: MessageRow }) => <Row row={item} onFailedPress={onFailedPress} />}
      recycleItems={false}
      estimatedItemSize={84} // a message with two lines
      alignItemsAtEnd
      dataKey={start.id ?? 'end'} // when this changes, the list opens again
      {...(start.index >= 0 ? { initialScrollIndex: start.index } : { initialScrollAtEnd: true })}
      // Keeps the visible messages in place when others are added above or below.
      maintainVisibleContentPosition={keepMessage}
      // Not animated on phones: when the keyboard opens, the newest messages would stay behind it for a second.
      maintainScrollAtEnd={{ animated: Platform.OS === 'web' }}
      ListHeaderComponent={
        <View style={styles.top}>{(hasPrevPage || !isWhole) && <MessageListSpinner />}</View>
      }
      onStartReached={showOlder}
      onStartReachedThreshold={near}
      onEndReached={onNewestReached}
      onEndReachedThreshold={NEAR}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        onScroll();
        // Once the list has reported one end, it may not report the other until its messages change.
        if (contentOffset.y <= near * layoutMeasurement.height) showOlder();
      }}
      onContentSizeChange={onScroll}
      onViewableItemsChanged={({ changed }) =>
        onViewableItemsChanged({
          changed: changed.flatMap(({ item }) => (item.kind === 'message' ? { item: item.message } : [])),
        })
      }
      renderScrollComponent={renderScrollComponent}
      // In browsers, the keyboard would also close when a new message scrolls the list.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      showsVerticalScrollIndicator={Platform.OS === 'ios'}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/**
 * The row at which the list opens. Returning customers see their old messages while the new ones load, so it may only
 * become known later. If the reader has moved by then, they stay where they are.
 */
function useStart(rows: MessageRow[], startId: string | null | undefined, hasMoved: boolean) {
  const find = (id = startId) => ({ id, index: id ? indexOfMessage(rows, id) : -1 });
  const [start, setStart] = useState(() => find());
  if (start.id !== undefined || !startId) return start;
  const late = find(hasMoved ? null : startId);
  setStart(late);
  return late;
}

const keyOf = ({ key }: MessageRow) => key;
const keepMessage = {
  data: true,
  size: true,
  // The line above a day moves when older messages from that day load.
  shouldRestorePosition: ({ kind }: MessageRow) => kind === 'message',
};

/** Coordinates scrolling with the long press on a message. */
const renderScrollComponent = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView tabIndex={0} {...props} />
);

const MessageListSpinner = () => (
  <Spinner width={32} height={32} color={TOKENS.colors.g300} style={styles.spinner} />
);

type RowProps = Pick<MessageItemProps, 'onFailedPress'> & { row: MessageRow };

const Row = ({ row, onFailedPress }: RowProps) => (
  <View style={{ paddingBottom: row.space }}>
    {row.kind === 'message' && (
      <MessageItem
        message={row.message}
        isFirstInGroup={row.isFirstInGroup}
        isLastInGroup={row.isLastInGroup}
        onFailedPress={onFailedPress}
      />
    )}
    {row.kind === 'day' && (
      <MessageListSeparator>
        {getReadableDate(row.date, { today: row.today, useOptionalYear: true, useRelativeDates: true })}
      </MessageListSeparator>
    )}
    {row.kind === 'unread' && (
      <MessageListSeparator
        color="veltoBrand"
        lineColor="veltoBrand"
        accessible
        role="heading"
        aria-label="Начало непрочитанных сообщений"
      >
        Новые сообщения
      </MessageListSeparator>
    )}
  </View>
);

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingVertical: spaces[4], paddingHorizontal: spaces[5] },
  top: { minHeight: spaces[6] },
  spinner: { alignSelf: 'center', marginBottom: spaces[8] },
});
