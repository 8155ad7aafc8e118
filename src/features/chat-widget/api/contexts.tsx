// What every part of a chat reaches without being handed it.
import { type Context, createContext, type ReactNode, useContext } from 'react';
import type { ChatClient } from './chatClient';
import type { MessageAction, MessageImage, WidgetMessage } from './records';

/** What the device keeps of chats, by their ids. */
export type ChatPersister = {
  /** The draft. Empty if there is none. */
  inputText: {
    get(chatId: string): Promise<string>;
    set(chatId: string, text: string): Promise<void>;
  };
  /** What could not be sent, in the order in which it was written. */
  failedMessages?: {
    get(chatId: string): Promise<WidgetMessage[]>;
    add(chatId: string, message: WidgetMessage): Promise<void>;
    remove(chatId: string, $key: string): Promise<void>;
    /** Changes the chat's list as a whole, in one write. */
    change(chatId: string, change: (messages: WidgetMessage[]) => WidgetMessage[]): Promise<void>;
  };
};

/** What the messages of a chat can call. */
export type ChatContextValue = {
  isAdminMode: boolean;
  /** Buttons take no press meanwhile. */
  isMessageActionLoading: boolean;
  onMessageAction: (action: MessageAction, messageId: string, event?: unknown) => void;
  onMessageContextMenuAction: (id: string, message: WidgetMessage) => void;
  onMessageDelete: (message: WidgetMessage) => void;
  onMessageEdit: (message: WidgetMessage) => void;
  onMessageImage?: (image: Pick<MessageImage, 'url'>, message: WidgetMessage, event?: unknown) => void;
};

export function createRequired<Value>(name: string): Context<Value | undefined> {
  const context = createContext<Value | undefined>(undefined);
  context.displayName = name;
  return context;
}

export function useRequired<Value>(context: Context<Value | undefined>, missing: string): Value {
  const value = useContext(context);
  if (!value) throw new Error(missing);
  return value;
}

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
