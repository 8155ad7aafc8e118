import { useState } from 'react';
import type { WidgetMessage } from '../api/records';

type Opened = {
  messages: readonly WidgetMessage[];
  /** The number of messages the chat has on the server. */
  messagesCount: number | null | undefined;
  isReady: boolean;
  isUnread: (message: WidgetMessage) => boolean;
};

/** Null if there is no such message: everything has been read, or the chat has just started. */
function findFirstUnreadId({ isUnread, messages, messagesCount }: Opened): string | null {
  const index = messages.findIndex(isUnread);
  const isWhole = messages.length === messagesCount;
  return index < 0 || (index === 0 && isWhole) ? null : messages[index]!._id;
}

/** The message at which the chat opens. Later messages don't change it. Undefined until the chat is ready. */
export function useFirstUnreadMessageId(chat: Opened): string | null | undefined {
  const [decided, setDecided] = useState<string | null>();
  if (decided !== undefined || !chat.isReady) return decided;
  const id = findFirstUnreadId(chat);
  if (chat.messages.length > 0) setDecided(id);
  return id;
}
