import { useInsertionEffect } from 'react';
import type { ChatEventListener } from './chatEvents';
import { eventReporter } from './eventReporter';

/** The listeners hear of all events while the component is mounted. A list of them has to keep its identity. */
export function useEventReporter(listeners: ChatEventListener | readonly ChatEventListener[]) {
  // Before anything in the component can report: what fails as it is first drawn is told of ahead of its layout effects.
  useInsertionEffect(() => {
    const list = typeof listeners === 'function' ? [listeners] : listeners;
    eventReporter.addListeners(list);
    return () => eventReporter.removeListeners(list);
  }, [listeners]);
  return eventReporter.report;
}
