import type { ChatEvent, ChatEventListener } from './chatEvents';

function createEventReporter() {
  const listeners = new Set<ChatEventListener>();
  return {
    addListeners: (list: readonly ChatEventListener[]) => list.forEach((each) => listeners.add(each)),
    removeListeners: (list: readonly ChatEventListener[]) => list.forEach((each) => listeners.delete(each)),
    reset: () => listeners.clear(),
    /** Whoever reports is in the middle of something, like sending a message: no listener may make that fail. */
    report: (event: ChatEvent): void => {
      for (const listener of listeners)
        try {
          listener(event);
        } catch (error) {
          console.error(`A listener failed on ${event.type}`, error);
        }
    },
  };
}

/**
 * Hears of everything that happens in the chats, and shows and logs nothing itself: whoever opens a chat listens, and
 * decides what it means to the customer. Each listener hears of all open chats.
 */
export const eventReporter = createEventReporter();
