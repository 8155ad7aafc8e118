import { createContext, type ReactNode, useMemo } from 'react';
import { useRequired } from '@core/requiredContext';

type ChatSupportContextData = {
  /**
   * The device's ID, which the server uses to find the support chat. The system provides it with a slight delay.
   */
  uid?: string;
};

const ChatSupportContext = createContext<ChatSupportContextData | null>(null);

export function ChatSupportProvider({ uid, children }: ChatSupportContextData & { children: ReactNode }) {
  const value = useMemo(() => ({ uid }), [uid]);
  return <ChatSupportContext value={value}>{children}</ChatSupportContext>;
}

export const useChatSupportContextData = () =>
  useRequired(ChatSupportContext, 'Undefined ChatSupportProvider');
