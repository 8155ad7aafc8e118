import { useCallback, useSyncExternalStore } from 'react';
import type { ChatClient } from '../api/chatClient';

/** Whether the socket is open. */
export function useRtpState(chatClient: ChatClient): boolean {
  const listen = useCallback(
    (onChange: () => void) => {
      const removers = [chatClient.onSockOpen(onChange), chatClient.onSockClose(onChange)];
      return () => removers.forEach((remove) => remove());
    },
    [chatClient],
  );
  return useSyncExternalStore(listen, chatClient.isOpened, chatClient.isOpened);
}
