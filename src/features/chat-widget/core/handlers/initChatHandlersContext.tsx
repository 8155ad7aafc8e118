import { type PropsWithChildren, useMemo } from 'react';
import { createRequired, useRequired } from '@core/requiredContext';
import type { ChatHandlers } from './chatHandlers';

/** Creates the context of a chat's handlers. `merge` adds the platform's own, and must return all of them. */
export function initChatHandlersContext(merge: (handlers?: Partial<ChatHandlers>) => ChatHandlers) {
  const ChatHandlersContext = createRequired<ChatHandlers>('ChatHandlersContext');

  /** Always pass the same handlers object. */
  function ChatHandlersProvider({
    handlers,
    children,
  }: PropsWithChildren<{ handlers?: Partial<ChatHandlers> }>) {
    const merged = useMemo(() => merge(handlers), [handlers]);
    return <ChatHandlersContext value={merged}>{children}</ChatHandlersContext>;
  }

  const useHandlers = () =>
    useRequired(ChatHandlersContext, 'useHandlers should be used within the ChatHandlersContext.Provider!');

  return { ChatHandlersContext, ChatHandlersProvider, useHandlers };
}
