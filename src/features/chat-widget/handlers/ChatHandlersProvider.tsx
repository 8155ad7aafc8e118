import { type PropsWithChildren, useMemo } from 'react';
import { type ChatHandlers, mergeHandlers } from './mergeHandlers';
import { ChatHandlersContext } from './useHandlers';

export function ChatHandlersProvider({
  handlers,
  children,
}: PropsWithChildren<{ handlers?: Partial<ChatHandlers> }>) {
  const merged = useMemo(() => mergeHandlers(handlers), [handlers]);
  return <ChatHandlersContext value={merged}>{children}</ChatHandlersContext>;
}
