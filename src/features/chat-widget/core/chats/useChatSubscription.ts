import { useQueryClient } from '@tanstack/react-query';
import {
  ChatWidgetMessengerChatsDocument,
  ChatWidgetMessengerChatsJoinDocument,
} from '../api/ChatWidgetMessengerChatsSubscription.generated';
import { type ChatProps, getChatsKey } from '../api/queryKeys';
import { parseMessengerChats, type WidgetChat } from '../api/records';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';
import { addRevision } from '../history/revisions';
import { useSubscription } from '../socket/useSubscription';
import type { MessengerChats } from './useChatQuery';

/** Known chats keep their position, and new ones are added at the end. */
function putChats(chats: readonly WidgetChat[], news: readonly WidgetChat[]): WidgetChat[] {
  const byId = new Map([...chats, ...news].map((chat) => [chat._id, chat]));
  return [...byId.values()];
}

const joined = {
  document: ChatWidgetMessengerChatsJoinDocument,
  name: 'messengerChatsJoin',
  event: CHAT_EVENTS.CHAT_JOIN_SUBSCRIPTION,
};
const changed = {
  document: ChatWidgetMessengerChatsDocument,
  name: 'messengerChats',
  event: CHAT_EVENTS.CHAT_SUBSCRIPTION,
};

function useChatsNews(
  { document, event, name }: typeof joined | typeof changed,
  chatProps: ChatProps,
  isActive: boolean,
): void {
  const cache = useQueryClient();
  const { relType, relValue } = chatProps;
  const variables = { relType, relValue };
  const queryKey = getChatsKey(chatProps);
  useSubscription(
    document,
    variables,
    ({ data }) => {
      const news = parseMessengerChats(data?.messengerChats);
      if (!news) return;
      eventReporter.report({ type: event, level: 'INFO', details: { data, variables } });
      const add = (held?: MessengerChats) => ({ chats: putChats(held?.chats ?? [], news) });
      addRevision(cache, queryKey, add);
      cache.setQueryData<MessengerChats>(queryKey, add);
    },
    { isActive, name },
  );
}

/** Adds new chats about the same subject. */
export const useChatJoinSubscription = (chatProps: ChatProps, isActive = true): void =>
  useChatsNews(joined, chatProps, isActive);

/** Keeps the chats about one subject up to date. */
export const useChatSubscription = (chatProps: ChatProps, isActive = true): void =>
  useChatsNews(changed, chatProps, isActive);
