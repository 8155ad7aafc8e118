import { useEffect, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { LogFetcher } from '@core/logger';
import { makeRandomId } from '@platform/random-id';
import { useEventPublish, useEventSubscribe } from '../eventBus';
import { getPinsOf, type Toggle, toggleChatIsPinned } from './pinnedChats';

type Pins = { orderId: string; chatIds: string[] };

declare module '@core/event-bus/topics' {
  interface Topics {
    /** The currently pinned chats. */
    usePinnedChats: Pins;
  }
}

type Options = {
  orderId: string;
  /** These add details to log entries. */
  logFetchers?: LogFetcher[];
  /** Pinned automatically, unless the customer has unpinned it before. */
  initialChatId?: string | null;
};

const none: string[] = [];

/** The chats that stay at the top of an order's list, oldest pin first. A change is visible everywhere. */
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
    const [chatIds] = await toggleChatIsPinned({ logFetchers, ...toggle });
    await publish('usePinnedChats', { orderId: toggle.orderId, chatIds });
  });

  // Callers may create a new list each time, which must not start the loading again.
  const load = usePersistCallback((id: string) => getPinsOf(id, logFetchers));
  useEffect(() => {
    let isOver = false;
    void load(orderId).then(([chatIds, unpinned]) => {
      if (isOver) return;
      setPins({ orderId, chatIds });
      if (initialChatId && !unpinned.includes(initialChatId))
        void toggleChat({ orderId, chatId: initialChatId, isPinned: true });
    });
    return () => {
      isOver = true;
    };
  }, [orderId, initialChatId, load, toggleChat]);

  const isLoading = pins?.orderId !== orderId;
  return { pinnedChats: isLoading ? none : pins.chatIds, toggleChat, isLoading };
}
