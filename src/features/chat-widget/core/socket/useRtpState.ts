import { useCallback, useSyncExternalStore } from 'react';
import type { ChatClient } from '../api/chatClient';

/**
 * Whether the socket is open, for showing it. To fetch what was missed, listen to the client instead: if the socket closes
 * and reopens at once, nothing changes here.
 */
export function useRtpState(chatClient: ChatClient): boolean {
  const follow = useCallback(
    (onChange: () => void) => {
      const removers = [chatClient.onSockOpen(onChange), chatClient.onSockClose(onChange)];
      return () => removers.forEach((remove) => remove());
    },
    [chatClient],
  );
  return useSyncExternalStore(follow, chatClient.isOpened);
}
