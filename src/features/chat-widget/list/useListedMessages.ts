import { useState } from 'react';
import type { WidgetMessage } from '../api/records';

/** More than a screen holds. */
const AT_FIRST = 60;
/** Above the message at which the list opens. */
const BEFORE_START = 20;

/**
 * The end of a long chat. A list goes through all that it holds whenever a message comes, so it gets older messages only
 * as the reader comes near them, like those that the server still has.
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
