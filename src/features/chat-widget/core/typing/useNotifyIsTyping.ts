import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { dataOf } from '../api/chatClient';
import { ChatWidgetNotifyIsTypingDocument } from '../api/ChatWidgetNotifyIsTyping.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import { useFetcherLog } from '../events/useFetcherLog';
import { useThrottledValue } from './useThrottledValue';

/** How many milliseconds a person counts as typing after the last notification. */
export const STOP_TYPING_DELAY = 3500;
/** Shorter than the delay above, so that the next notification arrives in time while the customer keeps typing. */
const NOTICE_INTERVAL = 3000;

export function useNotifyIsTypingMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const notify = useFetcherLog(
    async (variables: { chatId: string; isWriting: boolean }) => {
      const answer = dataOf(await chatClient.fetchGql(ChatWidgetNotifyIsTypingDocument, variables));
      if (!answer.isWritingTextToChat?.published)
        throw new Error('Failed to notify about writing text to chat');
      return answer;
    },
    ['NOTIFY_IS_TYPING', 'NOTIFY_IS_TYPING_SUCCESS', 'NOTIFY_IS_TYPING_ERROR'],
  );
  return useMutation({ mutationKey: getMutationKey('writing', chatProps), mutationFn: notify });
}

/** Notifies the other person that the customer is typing, as long as the text keeps changing. */
export function useNotifyIsTyping(chatProps: ChatProps, text: string): void {
  const { mutate } = useNotifyIsTypingMutation(chatProps);
  const { chatId } = chatProps;
  const typed = useThrottledValue(text, NOTICE_INTERVAL);
  useEffect(() => {
    if (!typed) return undefined;
    mutate({ chatId, isWriting: true });
    const timer = setTimeout(() => mutate({ chatId, isWriting: false }), STOP_TYPING_DELAY);
    return () => clearTimeout(timer);
  }, [chatId, mutate, typed]);
  useEffect(() => () => mutate({ chatId, isWriting: false }), [chatId, mutate]);
}
