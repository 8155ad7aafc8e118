import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import type { ServerEvents } from '@contract/serverEvents';
import { getNotifyIsTypingKey } from '../api/queryKeys';
import { useRtpEvent } from '../socket/useRtpEvent';
import { STOP_TYPING_DELAY } from './useNotifyIsTyping';

type IsWritingEvent = ServerEvents['MSG_IS_WRITING_TO_CHAT'];

/** Who is typing in a chat. Available while any chat is open. */
export const useNotifyIsTypingQuery = (chatId: string): IsWritingEvent[] =>
  useQuery<IsWritingEvent[]>({
    queryKey: getNotifyIsTypingKey(chatId),
    queryFn: () => [],
    enabled: false,
    initialData: [],
    staleTime: Infinity,
    gcTime: 30 * 60_000,
  }).data;

/** Keeps track of who is typing in which chat. */
export function useNotifyIsTypingRtpEvent(): void {
  const cache = useQueryClient();
  // One timer per chat and person, because a specialist has the same ID in all their chats.
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());

  useRtpEvent('MSG_IS_WRITING_TO_CHAT', (event) => {
    const { containerId, extUserId, isWriting } = event;
    const queryKey = getNotifyIsTypingKey(String(containerId));
    const change = (next: (list: IsWritingEvent[]) => IsWritingEvent[]) =>
      void cache.setQueryData<IsWritingEvent[]>(queryKey, (list = []) => next(list));
    const remove = () => change((list) => list.filter((each) => each.extUserId !== extUserId));

    const name = `${containerId} ${extUserId}`;
    clearTimeout(timers.current.get(name));
    if (!isWriting) return remove();
    timers.current.set(name, setTimeout(remove, STOP_TYPING_DELAY));
    return change((list) => (list.some((each) => each.extUserId === extUserId) ? list : [...list, event]));
  });
}
