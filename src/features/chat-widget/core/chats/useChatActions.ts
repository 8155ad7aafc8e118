import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { MutationOptions } from '@core/gql/operationHooks';
import { dataOf } from '../api/chatClient';
import {
  ChatWidgetCallChatActionDocument,
  type ChatWidgetCallChatActionMutationVariables,
} from '../api/ChatWidgetMessengerChats.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getChatsKey, getMutationKey } from '../api/queryKeys';
import { type MsngrChatAction, parseChat, type WidgetChat } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { addRevision } from '../history/revisions';
import { type ChatQueryOptions, type MessengerChats, useChatQuery } from './useChatQuery';

type ActionMutationOptions = MutationOptions<
  WidgetChat | undefined,
  ChatWidgetCallChatActionMutationVariables
>;

/** Runs one of a chat's actions. `onSuccess` receives the changed chat, which is then already cached. */
export function useCallChatActionMutation(chatProps: ChatProps, options?: ActionMutationOptions) {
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
  return useMutation<WidgetChat | undefined, unknown, ChatWidgetCallChatActionMutationVariables>({
    ...options,
    mutationKey: getMutationKey('callChatAction', chatProps),
    mutationFn: call,
    onSuccess(chat, ...others) {
      if (!chat) return undefined;
      const queryKey = getChatsKey(chatProps);
      const replace = ({ chats }: MessengerChats) => ({
        chats: chats.map((each) => (each._id === chat._id ? chat : each)),
      });
      addRevision(cache, queryKey, replace);
      cache.setQueryData<MessengerChats>(queryKey, (held) => held && replace(held));
      return options?.onSuccess?.(chat, ...others);
    },
  });
}

const actionsOf = (chat: WidgetChat | undefined) => chat?.msngrEnrich?.actions ?? [];

/** The actions available in a chat, and the mutation that runs them. */
export const useChatActions = (
  chatProps: ChatProps,
  queryOptions?: ChatQueryOptions<MsngrChatAction[]>,
  mutationOptions?: ActionMutationOptions,
) =>
  [
    useChatQuery(chatProps, queryOptions, actionsOf),
    useCallChatActionMutation(chatProps, mutationOptions),
  ] as const;
