import { useEffect, useState } from 'react';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import { usePersistCallback } from '@core/hooks';
import { makeRandomId } from '@platform/random-id';
import { getPinsOf, type Toggle, toggleChatIsPinned } from './pinnedChats';

type Pins = { orderId: string; chatIds: string[] };

declare module '@core/event-bus/topics' {
  interface Topics {
    /** The currently pinned chats. */
    usePinnedChats: Pins;
  }
}

const { useEventPublish, useEventSubscribe } = buildLocalEventContextHelpers();

type Options = {
  orderId: string;
  /** Pinned automatically, unless the customer has unpinned it before. */
  initialChatId?: string | null;
};

const none: string[] = [];

/** The chats that stay at the top of an order's list, oldest pin first. A change is visible everywhere. */
export function usePinnedChats({ orderId, initialChatId }: Options) {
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

  useEffect(() => {
    let isOver = false;
    void getPinsOf(orderId).then(([chatIds, unpinned]) => {
      if (isOver) return;
      setPins({ orderId, chatIds });
      if (initialChatId && !unpinned.includes(initialChatId))
        void toggleChat({ orderId, chatId: initialChatId, isPinned: true });
    });
    return () => {
      isOver = true;
    };
  }, [orderId, initialChatId, toggleChat]);

  const isLoading = pins?.orderId !== orderId;
  return { pinnedChats: isLoading ? none : pins.chatIds, toggleChat, isLoading };
}
