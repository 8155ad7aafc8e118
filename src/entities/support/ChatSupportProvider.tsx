import { createContext, type ReactNode, useContext, useMemo } from 'react';

type ChatSupportContextData = {
  /** The device's id, by which the server knows the support's chat. The system tells it a little late. */
  uid?: string;
};

const ChatSupportContext = createContext<ChatSupportContextData | null>(null);

export function ChatSupportProvider({ uid, children }: ChatSupportContextData & { children: ReactNode }) {
  const value = useMemo(() => ({ uid }), [uid]);
  return <ChatSupportContext value={value}>{children}</ChatSupportContext>;
}

export function useChatSupportContextData(): ChatSupportContextData {
  const data = useContext(ChatSupportContext);
  if (!data) throw new Error('Undefined ChatSupportProvider');
  return data;
}
