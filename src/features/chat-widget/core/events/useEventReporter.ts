import { useInsertionEffect } from 'react';
import type { ChatEventListener } from './chatEvents';
import { eventReporter } from './eventReporter';

/** The listeners receive all events while the component is mounted. Always pass the same list. */
export function useEventReporter(listeners: ChatEventListener | readonly ChatEventListener[]) {
  // Runs before anything in the component can report an event: errors during the first render are reported before
  // its layout effects.
  useInsertionEffect(() => {
    const list = typeof listeners === 'function' ? [listeners] : listeners;
    eventReporter.addListeners(list);
    return () => eventReporter.removeListeners(list);
  }, [listeners]);
  return eventReporter.report;
}
