// Where the query cache keeps the data of chats.
import type { ContainerRelationTypeEnum } from '@contract/inputs.generated';

/** Where one chat is found. Hooks begin anew with a new record, so keep the same one for the same chat. */
export type ChatProps = {
  /** What the chat belongs to: "ORDER", or "INTERCOM" for the support. */
  relType: ContainerRelationTypeEnum;
  /** Of an order the id. */
  relValue: string;
  chatId: string;
};

/** What holds the chats about one thing. */
export type ChatContainer = Pick<ChatProps, 'relType' | 'relValue'>;

export type ChatMutation =
  | 'send'
  | 'read'
  | 'writing'
  | 'callMessageAction'
  | 'callChatAction'
  | 'edit'
  | 'delete';

export const CHAT_WIDGET_QUERY_KEY_PREFIX = 'chat-widget';

export const getWidgetQueriesPrefix = ({ relType, relValue }: ChatContainer) =>
  [CHAT_WIDGET_QUERY_KEY_PREFIX, { relType, relValue }] as const;

export const getChatsKey = (container: ChatContainer) =>
  [...getWidgetQueriesPrefix(container), 'chats'] as const;

export const getChatMessagesKey = (chat: ChatProps) =>
  [...getWidgetQueriesPrefix(chat), chat.chatId, 'messages'] as const;

/** What the device keeps of a chat: the draft and what could not be sent. */
export const getWidgetStorageKey = (chat: ChatProps) =>
  [...getWidgetQueriesPrefix(chat), chat.chatId, 'storage'] as const;

export const getMutationKey = (operation: ChatMutation, chat: ChatProps) =>
  [...getWidgetQueriesPrefix(chat), chat.chatId, 'mutation', operation] as const;

/** Who is typing. The server's event names no container. */
export const getNotifyIsTypingKey = (chatId: string) =>
  [CHAT_WIDGET_QUERY_KEY_PREFIX, chatId, 'typing'] as const;

export const isChatWidgetQuery = (key: unknown): boolean =>
  Array.isArray(key) && key.length > 1 && key[0] === CHAT_WIDGET_QUERY_KEY_PREFIX;

/** News come by the socket. What may have been missed is marked as old, and only that is fetched again. */
export const DEFAULT_QUERY_OPTIONS = {
  staleTime: Infinity,
  gcTime: 30 * 60_000,
  retry: false,
  retryOnMount: false,
  refetchOnMount: true,
  refetchOnWindowFocus: true,
  refetchOnReconnect: false,
} as const;
