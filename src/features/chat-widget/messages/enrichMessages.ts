import type { ChatUser, WidgetMessage } from '../api/records';
import type { ChatOptions } from '../options/chatOptions';
import { hasFormattedContent } from './sameMessage';

type Behaviour = Pick<ChatOptions['behaviour'], '$typeMapping' | 'messageHtmlProcessor' | 'whoReadProcessor'>;

/** Whose side of the chat an author's messages stand on. The customer is known as "currentUser", too. */
function getMessageType(
  author: ChatUser,
  currentUser: ChatUser,
  { outbound, system }: Behaviour['$typeMapping'],
): WidgetMessage['$type'] {
  const isOwn = author._id === currentUser._id;
  if (isOwn && outbound.includes('currentUser')) return 'outbound';
  if (isOwn && system.includes('currentUser')) return 'system';
  if (outbound.includes(author.extUserType)) return 'outbound';
  return system.includes(author.extUserType) ? 'system' : 'inbound';
}

/** Oldest first, and what is being sent last. What has no readable date or number keeps its place. */
function sortMessages(messages: WidgetMessage[]): WidgetMessage[] {
  const places = messages.map((message) => ({
    message,
    isSending: Number(message.$state === 'send'),
    time: Date.parse(message.dateCreated ?? ''),
    number: Number.parseInt(message._id, 10),
  }));
  places.sort((one, other) => {
    if (one.isSending !== other.isSending) return one.isSending - other.isSending;
    const sooner = one.time - other.time;
    return (sooner === 0 ? one.number - other.number : sooner) || 0;
  });
  return places.map(({ message }) => message);
}

/** Messages as the chat shows them to the customer, in their order. */
export function enrichMessages(
  messages: readonly WidgetMessage[],
  currentUser: ChatUser,
  { $typeMapping, messageHtmlProcessor, whoReadProcessor }: Behaviour,
): WidgetMessage[] {
  const shown = messages.filter(({ isHiddenDeleted }) => !isHiddenDeleted);
  const enriched = shown.map((message): WidgetMessage => {
    const copy = {
      ...message,
      $type: getMessageType(message.author, currentUser, $typeMapping),
      $whoRead: whoReadProcessor(message, currentUser),
    };
    return hasFormattedContent(copy) ? { ...copy, formattedText: messageHtmlProcessor(copy) } : copy;
  });
  return sortMessages(enriched);
}
