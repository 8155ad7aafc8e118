import { useLayoutEffect } from 'react';
import type { ChatEventListener } from './chatEvents';
import { eventReporter } from './eventReporter';

/** The listeners hear of all events while the component is mounted. A list of them has to keep its identity. */
export function useEventReporter(listeners: ChatEventListener | readonly ChatEventListener[]) {
  useLayoutEffect(() => {
    const list = typeof listeners === 'function' ? [listeners] : listeners;
    eventReporter.addListeners(list);
    return () => eventReporter.removeListeners(list);
  }, [listeners]);
  return eventReporter.report;
}
