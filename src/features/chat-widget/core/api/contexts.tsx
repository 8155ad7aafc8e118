// Contexts available to every part of a chat.
import type { ReactNode } from 'react';
import { createRequired, useRequired } from '@core/requiredContext';
import type { ChatClient } from './chatClient';
import type { MessageAction, MessageImage, WidgetMessage } from './records';

/** What the device stores about chats, keyed by ID. */
export type ChatPersister = {
  /** The draft. Empty if there is none. */
  inputText: {
    get(chatId: string): Promise<string>;
    set(chatId: string, text: string): Promise<void>;
  };
  /** Messages that could not be sent, in the order they were written. */
  failedMessages?: {
    get(chatId: string): Promise<WidgetMessage[]>;
    add(chatId: string, message: WidgetMessage): Promise<void>;
    remove(chatId: string, $key: string): Promise<void>;
    /** Replaces the chat's list in a single write. */
    change(chatId: string, change: (messages: WidgetMessage[]) => WidgetMessage[]): Promise<void>;
  };
};

/** Functions that a chat's messages can call. */
export type ChatContextValue = {
  isAdminMode: boolean;
  /** Buttons can't be pressed while this is true. */
  isMessageActionLoading: boolean;
  onMessageAction: (action: MessageAction, messageId: string, event?: unknown) => void;
  onMessageContextMenuAction: (id: string, message: WidgetMessage) => void;
  onMessageDelete: (message: WidgetMessage) => void;
  onMessageEdit: (message: WidgetMessage) => void;
  onMessageImage?: (image: Pick<MessageImage, 'url'>, message: WidgetMessage, event?: unknown) => void;
};

export const ChatClientContext = createRequired<ChatClient>('ChatClientContext');
export const ChatPersistContext = createRequired<ChatPersister>('ChatPersistContext');
export const ChatContext = createRequired<ChatContextValue>('ChatContext');

export const ChatClientProvider = ({ client, children }: { client: ChatClient; children: ReactNode }) => (
  <ChatClientContext value={client}>{children}</ChatClientContext>
);

export const ChatPersistedStorageProvider = ({
  chatPersister,
  children,
}: {
  chatPersister: ChatPersister;
  children: ReactNode;
}) => <ChatPersistContext value={chatPersister}>{children}</ChatPersistContext>;

export const useChatClient = () => useRequired(ChatClientContext, 'No ChatClient set!');
export const useChatPersister = () => useRequired(ChatPersistContext, 'No ChatPersister set!');
export const useChatContext = () =>
  useRequired(ChatContext, 'ChatContext should be used within the ChatContext.Provider!');
