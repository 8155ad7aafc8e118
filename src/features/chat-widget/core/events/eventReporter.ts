import type { ChatEvent, ChatEventListener } from './chatEvents';

function createEventReporter() {
  /** How many open chats use each listener. It receives each event once, until the last of them closes. */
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
    /** The caller may be in the middle of sending a message, which no listener may break. */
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
 * Receives everything that happens in the chats. It doesn't show or log anything itself: the screen that opens a chat
 * adds listeners and decides what to tell the customer. Each listener receives the events of all open chats.
 */
export const eventReporter = createEventReporter();
