import { equalizeArrays } from '@core/hooks';
import { onceForEach } from '@core/onceForEach';
import type { ChatUser, WidgetMessage } from '../api/records';
import type { ChatOptions } from '../options/chatOptions';
import { hasFormattedContent } from './sameMessage';

export type EnrichOptions = Pick<
  ChatOptions['behaviour'],
  '$typeMapping' | 'messageHtmlProcessor' | 'whoReadProcessor'
>;
export type Messages = readonly WidgetMessage[];
export type MessagePages = readonly { messages: Messages }[];

/** Which side of the chat an author's messages are on. "currentUser" also stands for the customer. */
function getMessageType(
  author: ChatUser,
  currentUser: ChatUser,
  { outbound, system }: EnrichOptions['$typeMapping'],
): WidgetMessage['$type'] {
  const isOwn = author._id === currentUser._id;
  if (isOwn && outbound.includes('currentUser')) return 'outbound';
  if (isOwn && system.includes('currentUser')) return 'system';
  if (outbound.includes(author.extUserType)) return 'outbound';
  return system.includes(author.extUserType) ? 'system' : 'inbound';
}

/** Oldest first, messages being sent last. Those without a valid date or number keep their position. */
export function compareMessages(one: WidgetMessage, other: WidgetMessage): number {
  const isSending = one.$state === 'send';
  if (isSending !== (other.$state === 'send')) return isSending ? 1 : -1;
  const sooner = Date.parse(one.dateCreated ?? '') - Date.parse(other.dateCreated ?? '');
  const order = sooner === 0 ? Number.parseInt(one._id, 10) - Number.parseInt(other._id, 10) : sooner;
  return order || 0;
}

/** Appends pages to older messages. Each page is already sorted, so only the seams need sorting. */
function joinPages(older: Messages, pages: Messages[]): Messages {
  const joined = older.slice();
  for (const page of pages) {
    const [first] = page;
    if (!first) continue;
    const later = joined.splice(joined.findLastIndex((message) => compareMessages(message, first) <= 0) + 1);
    const next = later.length > 0 ? [...later, ...page].toSorted(compareMessages) : page;
    for (const message of next) joined.push(message);
  }
  return joined;
}

/**
 * Returns a function that converts a chat's pages into the messages the customer sees, in order. It caches the
 * results for each page and message: a new message costs no more in a long chat than in a short one, and the others
 * remain the same objects.
 */
export function buildEnrichMessages(
  currentUser: ChatUser,
  { $typeMapping, messageHtmlProcessor, whoReadProcessor }: EnrichOptions,
) {
  const enrichMessage = onceForEach((message: WidgetMessage): WidgetMessage => {
    const copy = {
      ...message,
      $type: getMessageType(message.author, currentUser, $typeMapping),
      $whoRead: whoReadProcessor(message, currentUser),
    };
    return hasFormattedContent(copy) ? { ...copy, formattedText: messageHtmlProcessor(copy) } : copy;
  });
  const enrichPage = onceForEach((messages: Messages) =>
    messages
      .filter(({ isHiddenDeleted }) => !isHiddenDeleted)
      .map(enrichMessage)
      .toSorted(compareMessages),
  );
  let older: { pages: Messages[]; joined: Messages } = { pages: [], joined: [] };
  return (pages: MessagePages): Messages => {
    const enriched = pages.map(({ messages }) => enrichPage(messages));
    const newest = enriched.splice(-1);
    if (!equalizeArrays(older.pages, enriched)) older = { pages: enriched, joined: joinPages([], enriched) };
    return joinPages(older.joined, newest);
  };
}

/** The same for a single list. */
export const enrichMessages = (messages: Messages, currentUser: ChatUser, options: EnrichOptions): Messages =>
  buildEnrichMessages(currentUser, options)([{ messages }]);
