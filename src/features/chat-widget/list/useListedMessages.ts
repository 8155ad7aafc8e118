import { useState } from 'react';
import type { WidgetMessage } from '../core';

/** More messages than fit on a screen. */
const AT_FIRST = 60;
/** The number of messages before the one at which the list opens. */
const BEFORE_START = 20;

/**
 * The end of a long chat. The list processes all its items whenever a message arrives, so older messages are only
 * added as the reader approaches them, just like those that still have to be loaded.
 */
export function useListedMessages(messages: readonly WidgetMessage[], startId?: string | null) {
  const [leftOut, setLeftOut] = useState(() => Math.max(0, messages.length - AT_FIRST));
  const first = leftOut && startId ? messages.findIndex(({ _id }) => _id === startId) : -1;
  const start = first < 0 ? leftOut : Math.max(0, Math.min(leftOut, first - BEFORE_START));
  return {
    listed: start ? messages.slice(start) : messages,
    isWhole: start === 0,
    listOlder: () => setLeftOut(Math.max(0, start - AT_FIRST)),
  };
}
