import type { ReactNode } from 'react';
import { gqlClient, rtp } from '@core/network';
import { initChatClient } from './api/chatClient';
import { ChatClientProvider, ChatPersistedStorageProvider } from './api/contexts';
import { ChatSafeAreaContextProvider, type SafeInsets } from './ChatSafeArea';
import { ChatHandlersProvider } from './handlers/ChatHandlersProvider';
import type { ChatHandlers } from './handlers/mergeHandlers';
import type { ChatOptionsOverride } from './options/chatOptions';
import { ChatOptionsProvider } from './options/ChatOptionsProvider';
import { chatPersister } from './storage/chatPersister';

/** Shared by all chats. */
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
export const Providers = ({ children, handlers, options, ...insets }: ProvidersProps) => (
  <ChatSafeAreaContextProvider {...insets}>
    <ChatClientProvider client={chatClient}>
      <ChatPersistedStorageProvider chatPersister={chatPersister}>
        <ChatOptionsProvider options={options}>
          <ChatHandlersProvider handlers={handlers}>{children}</ChatHandlersProvider>
        </ChatOptionsProvider>
      </ChatPersistedStorageProvider>
    </ChatClientProvider>
  </ChatSafeAreaContextProvider>
);
