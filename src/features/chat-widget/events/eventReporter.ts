import type { ChatEvent, ChatEventListener } from './chatEvents';

function createEventReporter() {
  /** How many chats each one listens to: it hears of an event once, and until the last of them closes. */
  const listeners = new Map<ChatEventListener, number>();
  const count = (list: readonly ChatEventListener[], change: number) => {
    for (const each of list) {
      const chats = (listeners.get(each) ?? 0) + change;
      if (chats > 0) listeners.set(each, chats);
      else listeners.delete(each);
    }
  };
  return {
    addListeners: (list: readonly ChatEventListener[]) => count(list, 1),
    removeListeners: (list: readonly ChatEventListener[]) => count(list, -1),
    reset: () => listeners.clear(),
    /** Whoever reports is in the middle of something, like sending a message: no listener may make that fail. */
    report: (event: ChatEvent): void => {
      for (const listener of listeners.keys())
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
