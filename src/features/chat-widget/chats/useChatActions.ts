import { useMutation, useQueryClient } from '@tanstack/react-query';
import { dataOf } from '../api/chatClient';
import {
  ChatWidgetCallChatActionDocument,
  type ChatWidgetCallChatActionMutationVariables,
} from '../api/ChatWidgetMessengerChats.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getChatsKey, getMutationKey } from '../api/queryKeys';
import { parseChat, type WidgetChat } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { type MessengerChats, useChatQuery } from './useChatQuery';

function useCallChatActionMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const cache = useQueryClient();
  const call = useFetcherLog(
    async (variables: ChatWidgetCallChatActionMutationVariables) => {
      const answer = dataOf(await chatClient.fetchGql(ChatWidgetCallChatActionDocument, variables));
      if (!answer.callChatAction?.chat) throw new Error('Failed to call chat action');
      return parseChat(answer.callChatAction.chat);
    },
    ['CALL_CHAT_ACTION', 'CALL_CHAT_ACTION_SUCCESS', 'CALL_CHAT_ACTION_ERROR'],
  );
  return useMutation({
    mutationKey: getMutationKey('callChatAction', chatProps),
    mutationFn: call,
    onSuccess: (chat) =>
      void cache.setQueryData<MessengerChats>(
        getChatsKey(chatProps),
        (held) => held && { chats: held.chats.map((each) => (each._id === chat?._id ? chat : each)) },
      ),
  });
}

const actionsOf = (chat: WidgetChat | undefined) => chat?.msngrEnrich?.actions ?? [];

/** The actions available in a chat, and the mutation that runs them. */
export const useChatActions = (chatProps: ChatProps) =>
  [useChatQuery(chatProps, actionsOf), useCallChatActionMutation(chatProps)] as const;
