import { useState } from 'react';
import type { WidgetMessage } from '../api/records';

/**
 * The message at which the chat opens. Later messages don't change it. Undefined until the chat is ready, and null if
 * there is no such message: everything has been read, or the chat has just started.
 */
export function useFirstUnreadMessageId(
  messages: readonly WidgetMessage[],
  /** The number of messages the chat has on the server. */
  messagesCount: number | null | undefined,
  isReady: boolean,
  unreadsPredicate: (message: WidgetMessage) => boolean,
): string | null | undefined {
  const [decided, setDecided] = useState<string | null>();
  if (decided !== undefined || !isReady) return decided;
  const index = messages.findIndex(unreadsPredicate);
  const isWhole = messages.length === messagesCount;
  const id = index < 0 || (index === 0 && isWhole) ? null : messages[index]!._id;
  if (messages.length > 0) setDecided(id);
  return id;
}
