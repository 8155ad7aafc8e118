// Merges updates from the server into the chats that the app has already loaded.
import { deepMerge } from '@core/deepMerge';
import { isLaterId } from '@core/growingIds';
import type { MessengerChatsQuery } from './api/MessengerChats.generated';
import type { MessengerChatsSubscription } from './api/MessengerChatsSubscription.generated';
import type { MessengersChatsMessagesSubscription } from './api/MessengersChatsMessages.generated';
import { type Chat, chatsToRepliesMap, type OrderReply } from './reply';

/** A missing field hasn't changed. */
export type ChatNews = Pick<Chat, '_id'> & Partial<Chat> & { lastMessageText?: string | null };

/** What a subscription delivers. A message without data only reports an error. */
type Message<Data> = { data?: Data | null };

const countMessages = ({ messageCountByType }: ChatNews): number | undefined =>
  messageCountByType?.reduce((sum, count) => sum + (count?.value ?? 0), 0);

/** Updates can arrive late, twice and by two routes, so messages are only ever added. */
function merge(chat: Chat, news: ChatNews): Chat {
  const { messageCountByType, lastMessageId, lastMessage, ...others } = news;
  const count = countMessages(news);
  const hasMore = count !== undefined && count > (countMessages(chat) || -1);
  return {
    ...deepMerge(chat, others),
    ...(hasMore && { messageCountByType }),
    ...(isLaterId(lastMessageId, chat.lastMessageId) && { lastMessageId, lastMessage }),
  };
}

type News = {
  chats: ChatNews[];
  /** These are complete records, so chats that don't exist yet can be added. */
  canCreateNew?: boolean;
};

/** The response with the updates merged into it. Chats that aren't affected remain the same objects. */
export function withNews(answer: MessengerChatsQuery, { chats, canCreateNew }: News): MessengerChatsQuery {
  if (!answer.messengerChats) return answer;
  const messengerChats = [...answer.messengerChats];
  for (const news of chats) {
    const index = messengerChats.findIndex((chat) => chat?._id === news._id);
    const chat = messengerChats[index];
    if (chat) messengerChats[index] = merge(chat, news);
    else if (canCreateNew && news.isVisible === true) messengerChats.push(news as Chat);
  }
  return { messengerChats };
}

export function selectOrderRepliesNext({
  data,
}: Message<MessengerChatsSubscription>): Map<string, OrderReply> | undefined {
  const replies = chatsToRepliesMap(data?.messengerChats);
  return replies.size > 0 ? replies : undefined;
}

/** The last message in each specialist's chat. */
export function selectReplyMessagesNext({ data }: Message<MessengersChatsMessagesSubscription>) {
  const { messengerId, messengerExtId, chatsMessages } = data?.messengersMessages?.[0] ?? {};
  if (!messengerId || !messengerExtId) return [];
  return (chatsMessages ?? []).flatMap((item) => {
    const { chat, messages } = item ?? {};
    const lastMessage = messages?.at(-1);
    if (!chat?._id || chat.type !== 'MSNGR_PREP_CLIENT') return [];
    if (!lastMessage?._id || !lastMessage.dateCreated) return [];
    return { chatId: chat._id, lastMessage, messageCountByType: chat.messageCountByType };
  });
}

export const selectNewChatMessagesNext = (
  { data }: Message<MessengersChatsMessagesSubscription>,
  chatId: string,
) =>
  (data?.messengersMessages ?? [])
    .flatMap((messenger) => messenger?.chatsMessages ?? [])
    .flatMap((chat) => chat?.messages ?? [])
    .filter((message) => message?.containerId === chatId);
