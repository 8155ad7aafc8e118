import { useEffect, useState } from 'react';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import { usePersistCallback } from '@core/hooks';
import type { LogFetcher } from '@core/logger';
import { makeRandomId } from '@platform/random-id';
import { getPins, type Toggle, toggleChatIsPinned } from './pinnedChats';

type Pins = { orderId: string; chatIds: string[] };

declare module '@core/event-bus/topics' {
  interface Topics {
    /** What is pinned now. */
    usePinnedChats: Pins;
  }
}

const { useEventPublish, useEventSubscribe } = buildLocalEventContextHelpers();

type Options = {
  orderId: string;
  logFetchers?: LogFetcher[];
  /** Is pinned at once, unless the customer has unpinned it before. */
  initialChatId?: string | null;
};

const none: string[] = [];

/** The chats of an order that stay on top of its list, oldest pin first. Everybody who shows them sees a change. */
export function usePinnedChats({ orderId, logFetchers, initialChatId }: Options) {
  const [pins, setPins] = useState<Pins>();
  const [subscriberKey] = useState(() => `usePinnedChats/${makeRandomId()}`);
  const publish = useEventPublish();
  const subscribe = useEventSubscribe();

  useEffect(
    () =>
      subscribe('usePinnedChats', subscriberKey, (changed) => {
        if (changed.orderId === orderId) setPins(changed);
      }),
    [subscribe, subscriberKey, orderId],
  );

  const toggleChat = usePersistCallback(async (toggle: Toggle) => {
    const [chatIds] = await toggleChatIsPinned(toggle);
    await publish('usePinnedChats', { orderId: toggle.orderId, chatIds });
  });

  // Callers may pass a new list of fetchers each time, which is no reason to load again.
  const getLogFetchers = usePersistCallback(() => logFetchers);
  useEffect(() => {
    let isOver = false;
    const order = { orderId, logFetchers: getLogFetchers() };
    void getPins(order).then(([chatIds, unpinned]) => {
      if (isOver) return;
      setPins({ orderId, chatIds });
      if (initialChatId && !unpinned.includes(initialChatId))
        void toggleChat({ ...order, chatId: initialChatId, isPinned: true });
    });
    return () => {
      isOver = true;
    };
  }, [orderId, initialChatId, getLogFetchers, toggleChat]);

  const isLoading = pins?.orderId !== orderId;
  return { pinnedChats: isLoading ? none : pins.chatIds, toggleChat, isLoading };
}
