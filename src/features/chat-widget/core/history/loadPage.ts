import type { MessagesPageParams } from '@contract/inputs.generated';
import { sendQuery } from '@core/gql/sendQuery';
import { type ChatClient, dataOf } from '../api/chatClient';
import {
  type ChatWidgetMessengerChatMessagesQuery,
  ChatWidgetMessengerChatMessagesDocument,
  type MessageFragmentFragment,
} from '../api/ChatWidgetMessages.generated';
import type { ChatProps } from '../api/queryKeys';
import { parseChatInfo, parseMessage, parseMessages, type WidgetMessage } from '../api/records';
import type { MessengerPage } from './pages';

/** The number of messages per request. */
export const MESSAGES_PAGE_SIZE = 30;

export type ScrollOptions = {
  /** Where to open the chat: at the first unread message, at the end, or at `highlightMessageId`. */
  initialScroll: 'unread' | 'end' | 'messageId';
  highlightMessageId?: string;
};

/** How far before the highlighted message the first page starts, so that some context is visible. */
const IDS_BEFORE_HIGHLIGHTED = 3;

export function getInitialPageParams({
  initialScroll,
  highlightMessageId,
}: ScrollOptions): MessagesPageParams {
  const highlighted = Number(highlightMessageId || Number.NaN);
  if (initialScroll === 'messageId' && !Number.isNaN(highlighted))
    return { messageId: `${highlighted - IDS_BEFORE_HIGHLIGHTED}`, first: MESSAGES_PAGE_SIZE };
  if (initialScroll === 'end') return { last: MESSAGES_PAGE_SIZE };
  return { fromUnread: 'FIRST_ALL', first: MESSAGES_PAGE_SIZE };
}

export function parseMessengerChatMessages({
  messengerChatMessages: page,
}: ChatWidgetMessengerChatMessagesQuery): MessengerPage | undefined {
  const chat = parseChatInfo(page?.chat);
  if (!page || !chat) return undefined;
  const { hasNext, hasPrev, messages } = page;
  // Includes messages that can't be displayed. Otherwise the next page would start before them again.
  const loaded = { first: messages?.at(0)?._id ?? undefined, last: messages?.at(-1)?._id ?? undefined };
  return { hasNext, hasPrev, chat, messages: parseMessages(messages), loaded };
}

export type PageVariables = ChatProps & { pageParam: MessagesPageParams };

export async function loadPage(chatClient: ChatClient, variables: PageVariables): Promise<MessengerPage> {
  const answer = dataOf(
    await sendQuery((signal) =>
      chatClient.fetchGql(ChatWidgetMessengerChatMessagesDocument, variables, { signal }),
    ),
  );
  const page = parseMessengerChatMessages(answer);
  if (!page) throw new Error('No messages data returned');
  const isWhole = page.chat.messagesCount === (answer.messengerChatMessages?.messages?.length ?? 0);
  return isWhole && !variables.pageParam.messageId ? { ...page, hasNext: false, hasPrev: false } : page;
}

/** Finds a message after `messageId`, and returns it in the server's format. */
export async function findLaterMessage(
  chatClient: ChatClient,
  chat: ChatProps,
  messageId: string,
  isWanted: (message: WidgetMessage) => boolean,
): Promise<MessageFragmentFragment | undefined> {
  const pageParam = { first: MESSAGES_PAGE_SIZE, messageId };
  const answer = await chatClient.fetchGql(ChatWidgetMessengerChatMessagesDocument, { ...chat, pageParam });
  const { hasNext, messages } = dataOf(answer).messengerChatMessages ?? {};
  if (!messages) throw new Error('No messages data returned');
  const found = messages.find((message) => {
    const parsed = parseMessage(message);
    return parsed && isWanted(parsed);
  });
  const last = messages.at(-1)?._id;
  return found || !hasNext || !last
    ? (found ?? undefined)
    : findLaterMessage(chatClient, chat, last, isWanted);
}
