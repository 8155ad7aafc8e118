import { createContext, type ReactNode, useEffect, useMemo, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import { useBatchFnCalls, type WidgetMessage } from '../core';
import { useIsInSight } from './useIsInSight';

type Seen = { changed: readonly { item: WidgetMessage }[] };
type MessagesReadObserverContextValue = { onViewableItemsChanged: (seen: Seen) => void };

const MessagesReadObserverContext = createContext<MessagesReadObserverContextValue | undefined>(undefined);

export const useMessagesReadObserverContext = () =>
  useRequired(MessagesReadObserverContext, 'no MessagesReadObserverContext');

type MessagesReadObserverProps = {
  /** Called with the IDs of other people's messages that have just become visible. */
  onMessagesShown: (ids: string[]) => void;
  /** How many milliseconds to collect IDs before each call. */
  batchRate?: number;
  children: ReactNode;
};

export function MessagesReadObserver({ onMessagesShown, batchRate, children }: MessagesReadObserverProps) {
  // The list also reports messages that become visible below another screen, and doesn't repeat them afterwards.
  const unseen = useRef<string[]>([]);
  const isInSight = useIsInSight();
  const collect = useBatchFnCalls((ids: string[]) => {
    if (isInSight) onMessagesShown(ids);
    else unseen.current.push(...ids);
  }, batchRate);
  useEffect(() => {
    if (isInSight && unseen.current.length > 0) collect(unseen.current.splice(0));
  }, [collect, isInSight]);
  const onViewableItemsChanged = usePersistCallback(({ changed }: Seen) => {
    const unread = changed.filter(({ item }) => item.isUnread && item.$type !== 'outbound');
    if (unread.length > 0) collect(unread.map(({ item }) => item._id));
  });
  const context = useMemo(() => ({ onViewableItemsChanged }), [onViewableItemsChanged]);
  return <MessagesReadObserverContext value={context}>{children}</MessagesReadObserverContext>;
}
