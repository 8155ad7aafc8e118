import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { usePersistCallback } from '@core/hooks';
import type { ListRef } from '@libs/uikit-rn';
import { MessagesReadObserver } from './MessagesReadObserver';
import { ScrollButton } from './ScrollButton';

/** Whoever is nearer to the newest message than this, in points, reads along. */
const READING_ALONG = 124;

export type ScrollContainerHandle = {
  scrollToBottom: () => void;
  isNeedScrollToNewMessages: () => boolean;
};

type ScrollContextValue = {
  /** To be called when the reader or the messages have moved. */
  onScroll: () => void;
};

const ScrollContext = createContext<ScrollContextValue | undefined>(undefined);

export function useScrollContext(): ScrollContextValue {
  const scroll = useContext(ScrollContext);
  if (!scroll) throw new Error('no ScrollContext');
  return scroll;
}

type ScrollContainerProps = {
  ref: Ref<ScrollContainerHandle>;
  listRef: RefObject<ListRef | null>;
  /** On the button that leads to the newest message. */
  scrollButtonBadge: string;
  onMessagesShown: (ids: string[]) => void;
  children: ReactNode;
};

/** Knows where the reader is in the list of messages, and leads elsewhere. */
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
    distanceFromEnd.current = listRef.current?.getState().distanceFromEnd ?? 0;
    setFarFromEnd(distanceFromEnd.current > READING_ALONG);
  });
  const context = useMemo(() => ({ onScroll }), [onScroll]);
  return (
    <ScrollContext value={context}>
      <MessagesReadObserver onMessagesShown={onMessagesShown}>
        {children}
        <ScrollButton badge={scrollButtonBadge} hidden={!isFarFromEnd} onPress={scrollToBottom} />
      </MessagesReadObserver>
    </ScrollContext>
  );
}
