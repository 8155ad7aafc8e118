import { type DependencyList, useLayoutEffect } from 'react';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';

/** For tracing a chat: reports these details whenever the dependencies change. */
export function useVerboseDebug(
  details: Record<string, unknown> & {
    /** The name of the place, which `createDebugLogger` prints first. */
    where: string;
  },
  dependencies?: DependencyList,
): void {
  useLayoutEffect(
    () => eventReporter.report({ type: CHAT_EVENTS.VERBOSE_DEBUG, level: 'VERBOSE', details }),
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's list
    dependencies,
  );
}
