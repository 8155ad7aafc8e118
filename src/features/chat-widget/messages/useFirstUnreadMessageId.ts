import { useState } from 'react';
import type { WidgetMessage } from '../api/records';

type Opened = {
  messages: readonly WidgetMessage[];
  /** How many messages the chat has on the server. */
  messagesCount: number | null | undefined;
  isReady: boolean;
  isUnread: (message: WidgetMessage) => boolean;
};

/** Null if there is none to go to: all is read, or the chat has just begun. */
function findFirstUnreadId({ isUnread, messages, messagesCount }: Opened): string | null {
  const index = messages.findIndex(isUnread);
  const isWhole = messages.length === messagesCount;
  return index < 0 || (index === 0 && isWhole) ? null : messages[index]!._id;
}

/** The message at which the chat opens. It stays the same whatever comes later; undefined until the chat is ready. */
export function useFirstUnreadMessageId(chat: Opened): string | null | undefined {
  const [decided, setDecided] = useState<string | null>();
  if (decided !== undefined || !chat.isReady) return decided;
  const id = findFirstUnreadId(chat);
  if (chat.messages.length > 0) setDecided(id);
  return id;
}
