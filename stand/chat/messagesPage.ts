import type { MessagesPageParams } from '@contract/inputs.generated';
import { type Chat, type Message, unreadBy } from './chats';

const usualSize = 30;

/** The start and end of a page within the list of messages. */
function rangeOf(chat: Chat, { first, fromUnread, last, messageId }: MessagesPageParams): [number, number] {
  const { messages } = chat;
  const { length } = messages;
  if (messageId) {
    const isAfter = ({ id }: Message) => Number(id) > Number(messageId);
    const isBefore = ({ id }: Message) => Number(id) < Number(messageId);
    if (last) {
      const end = messages.findLastIndex(isBefore) + 1;
      return [end - last, end];
    }
    const next = messages.findIndex(isAfter);
    const start = next < 0 ? length : next;
    return [start, start + (first ?? usualSize)];
  }
  const size = last ?? first ?? usualSize;
  const newest = length - size;
  const unread = fromUnread ? messages.indexOf(unreadBy('CLIENT', chat)[0]!) : -1;
  // If there are fewer unread messages than fit, older ones fill the page.
  const start = unread < 0 ? newest : Math.min(unread, newest);
  return [start, start + size];
}

/**
 * The messages around a given one, without the message itself. By default, those where the customer stopped
 * reading, or the last ones.
 */
export function pageOf(chat: Chat, params: MessagesPageParams) {
  const [from, to] = rangeOf(chat, params);
  const start = Math.max(0, from);
  return {
    hasPrev: start > 0,
    hasNext: to < chat.messages.length,
    messages: chat.messages.slice(start, to),
  };
}
