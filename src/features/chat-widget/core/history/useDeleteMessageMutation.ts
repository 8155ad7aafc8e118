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
      const set = (fields: Pick<WidgetMessage, '$state' | 'isDeleted'>): void =>
        void history.revise((pages) =>
          changeMessages(pages, [variables.messageId], (message) => ({ ...message, ...fields })),
        );
      set({ $state: 'delete', isDeleted: true });
      try {
        const answer = await request(variables);
        set({ $state: undefined, isDeleted: true });
        return answer;
      } catch (error) {
        set({ $state: undefined, isDeleted: false });
        throw error;
      }
    },
  });
}
