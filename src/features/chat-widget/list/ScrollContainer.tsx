import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { usePersistCallback } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import type { ListRef } from '@libs/uikit-rn';
import { MessagesReadObserver } from './MessagesReadObserver';
import { ScrollButton } from './ScrollButton';

/** In points. Closer to the newest message than this, the reader counts as following the chat. */
const READING_ALONG = 124;

export type ScrollContainerHandle = {
  scrollToBottom: () => void;
  isNeedScrollToNewMessages: () => boolean;
};

type ScrollContextValue = {
  /** Whether the reader has scrolled away from the newest message. */
  isFarFromEnd: boolean;
  /** Call this when the reader has scrolled or the messages have moved. */
  onScroll: () => void;
};

const ScrollContext = createContext<ScrollContextValue | undefined>(undefined);

export const useScrollContext = () => useRequired(ScrollContext, 'no ScrollContext');

type ScrollContainerProps = {
  ref: Ref<ScrollContainerHandle>;
  listRef: RefObject<ListRef | null>;
  /** Shown on the button that returns to the newest message. */
  scrollButtonBadge: string;
  onMessagesShown: (ids: string[]) => void;
  children: ReactNode;
};

/** Keeps track of the reader's position in the list, and can scroll elsewhere. */
export function ScrollContainer({
  ref,
  listRef,
  scrollButtonBadge,
  onMessagesShown,
  children,
}: ScrollContainerProps) {
  const [isFarFromEnd, setFarFromEnd] = useState(false);
  const distanceFromEnd = useRef(0);
  const scrollToBottom = () => void listRef.current?.scrollToEnd({ animated: true });
  useImperativeHandle(ref, () => ({
    scrollToBottom,
    isNeedScrollToNewMessages: () => distanceFromEnd.current < READING_ALONG,
  }));
  const onScroll = usePersistCallback(() => {
    const list = listRef.current?.getState();
    // Before its first layout, all of its content seems to be below it.
    distanceFromEnd.current = list?.scrollLength ? list.distanceFromEnd : 0;
    // A new photo is far below for a moment, until the list has followed it.
    setFarFromEnd(distanceFromEnd.current > READING_ALONG && !list?.isFollowingEnd);
  });
  const context = useMemo(() => ({ isFarFromEnd, onScroll }), [isFarFromEnd, onScroll]);
  return (
    <ScrollContext value={context}>
      <MessagesReadObserver onMessagesShown={onMessagesShown}>
        {children}
        <ScrollButton badge={scrollButtonBadge} hidden={!isFarFromEnd} onPress={scrollToBottom} />
      </MessagesReadObserver>
    </ScrollContext>
  );
}
