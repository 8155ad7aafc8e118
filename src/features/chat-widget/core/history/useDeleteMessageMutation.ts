import { useMutation } from '@tanstack/react-query';
import { dataOf } from '../api/chatClient';
import { ChatWidgetDeleteMessageDocument } from '../api/ChatWidgetDeleteMessage.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import type { WidgetMessage } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { changeMessages } from './pages';
import { useChatHistory } from './useChatHistory';

/** Deletes one of the customer's messages. It appears deleted immediately, and returns if that fails. */
export function useDeleteMessageMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const history = useChatHistory(chatProps);
  const request = useFetcherLog(
    async (variables: { messageId: string }) => {
      const answer = dataOf(await chatClient.fetchGql(ChatWidgetDeleteMessageDocument, variables));
      if (!answer.deleteMessage?.published) throw new Error('Failed to delete message');
      return answer;
    },
    ['DELETE_MESSAGE', 'DELETE_MESSAGE_SUCCESS', 'DELETE_MESSAGE_ERROR'],
    { includeResponse: true },
  );
  return useMutation({
    mutationKey: getMutationKey('delete', chatProps),
    mutationFn: async (variables: { messageId: string }) => {
      const change = (to: (message: WidgetMessage) => WidgetMessage): void =>
        void history.revise((pages) => changeMessages(pages, [variables.messageId], to));
      change((message) => ({ ...message, $state: 'delete', isDeleted: true }));
      try {
        const answer = await request(variables);
        change((message) => ({ ...message, $state: undefined, isDeleted: true }));
        return answer;
      } catch (error) {
        // If only the response was lost, the socket has already said that the message is deleted.
        change((message) =>
          message.$state === 'delete' ? { ...message, $state: undefined, isDeleted: false } : message,
        );
        throw error;
      }
    },
  });
}
