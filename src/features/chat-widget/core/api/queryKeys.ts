// The keys under which the query cache stores chat data.
import type { ContainerRelationTypeEnum } from '@contract/inputs.generated';

/** Identifies one chat. Hooks restart when this object changes, so keep the same one for the same chat. */
export type ChatProps = {
  /** What the chat belongs to: "ORDER", or "INTERCOM" for support. */
  relType: ContainerRelationTypeEnum;
  /** For an order, its ID. */
  relValue: string;
  chatId: string;
};

/** Identifies the chats about one subject. */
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

/** What the device stores about a chat: the draft, and messages that could not be sent. */
export const getWidgetStorageKey = (chat: ChatProps) =>
  [...getWidgetQueriesPrefix(chat), chat.chatId, 'storage'] as const;

export const getMutationKey = (operation: ChatMutation, chat: ChatProps) =>
  [...getWidgetQueriesPrefix(chat), chat.chatId, 'mutation', operation] as const;

/** For who is typing. Only has the chat's ID, because the server's event doesn't say what the chat belongs to. */
export const getNotifyIsTypingKey = (chatId: string) =>
  [CHAT_WIDGET_QUERY_KEY_PREFIX, chatId, 'typing'] as const;

export const isChatWidgetQuery = (key: unknown): boolean =>
  Array.isArray(key) && key.length > 1 && key[0] === CHAT_WIDGET_QUERY_KEY_PREFIX;

/**
 * Updates arrive through the socket. Data that may have missed some is marked as stale, and only that is refetched.
 */
export const DEFAULT_QUERY_OPTIONS = {
  staleTime: Infinity,
  gcTime: 30 * 60_000,
  retry: false,
  retryOnMount: false,
  refetchOnMount: true,
  refetchOnWindowFocus: true,
  refetchOnReconnect: false,
} as const;
