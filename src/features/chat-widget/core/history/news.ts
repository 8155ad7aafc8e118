// The server's events about a chat's messages, and how they change the stored ones.
import type { ServerEvents } from '@contract/serverEvents';
import type { ChatWidgetMessengerMessagesSubscription } from '../api/ChatWidgetMessages.generated';
import { type ChatInfo, parseChatInfo, parseMessages, type WidgetMessage } from '../api/records';
import { matchUnsent, receive } from './arrivals';
import { changeMessages, createEmptyMessengerPage, type HistoryChange, type MessengerPage } from './pages';

type News = { chat: ChatInfo; messages: WidgetMessage[] };

export const parseMessengerMessages = ({
  messengerMessages,
}: Partial<ChatWidgetMessengerMessagesSubscription>): News[] =>
  (messengerMessages ?? []).flatMap((news) => {
    const chat = parseChatInfo(news?.chat);
    return chat ? { chat, messages: parseMessages(news?.messages) } : [];
  });

export function receiveNews(pages: MessengerPage[], { chat, messages }: News): MessengerPage[] {
  if (messages.length === 0) return pages;
  return matchUnsent(receive(pages.length > 0 ? pages : [createEmptyMessengerPage(chat)], messages));
}

export const removeMessage = (
  pages: MessengerPage[],
  { id, isHiddenDeleted }: ServerEvents['MSG_CHAT_REMOVED'],
): MessengerPage[] =>
  changeMessages(pages, [String(id)], (message) => ({
    ...message,
    $state: undefined,
    isDeleted: true,
    isHiddenDeleted: isHiddenDeleted ?? message.isHiddenDeleted,
  }));

/** Fails if the event is invalid. The change itself can't fail, even if it is applied to a page that arrives later. */
export function addReaders({ shownMessages }: ServerEvents['MSG_CHAT_WAS_READ']): HistoryChange {
  const readers = new Map<string, WidgetMessage['whoRead']>();
  for (const { messageId, users } of shownMessages)
    if (!readers.has(String(messageId)))
      readers.set(
        String(messageId),
        users.map(({ userId, userType, extUserId }) => ({
          _id: String(userId),
          extUserType: userType,
          extUserId,
        })),
      );
  return (pages) =>
    changeMessages(pages, [...readers.keys()], (message) => {
      const now = readers.get(message._id)!;
      const others = message.whoRead.filter(({ _id }) => !now.some((reader) => reader._id === _id));
      return { ...message, whoRead: [...others, ...now] };
    });
}
