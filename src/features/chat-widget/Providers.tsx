import { type ReactNode, useContext } from 'react';
import { gqlClient, rtp } from '@core/network';
import { ChatSafeAreaContextProvider, type SafeInsets } from './ChatSafeArea';
import {
  ChatClientProvider,
  type ChatHandlers,
  type ChatOptionsOverride,
  ChatPersistedStorageProvider,
  initChatClient,
} from './core';
import { ChatClientContext } from './core/api/contexts';
import { ChatHandlersProvider } from './handlers/useHandlers';
import { ChatOptionsProvider } from './options/useOptions';
import { chatPersister } from './storage/chatPersister';

/** Shared by all chats whose host doesn't provide another one. */
const chatClient = initChatClient(rtp, gqlClient);

export type ProvidersProps = SafeInsets & {
  options?: ChatOptionsOverride;
  handlers?: Partial<ChatHandlers>;
  children: ReactNode;
};

/**
 * Provides everything that the parts of a chat need. A message drawn outside its chat also gets that chat's options
 * and handlers.
 */
export function Providers({ children, handlers, options, ...insets }: ProvidersProps) {
  const client = useContext(ChatClientContext) ?? chatClient;
  return (
    <ChatSafeAreaContextProvider {...insets}>
      <ChatClientProvider client={client}>
        <ChatPersistedStorageProvider chatPersister={chatPersister}>
          <ChatOptionsProvider options={options}>
            <ChatHandlersProvider handlers={handlers}>{children}</ChatHandlersProvider>
          </ChatOptionsProvider>
        </ChatPersistedStorageProvider>
      </ChatClientProvider>
    </ChatSafeAreaContextProvider>
  );
}
