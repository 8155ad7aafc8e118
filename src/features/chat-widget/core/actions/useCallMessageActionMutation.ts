import { useMutation } from '@tanstack/react-query';
import { dataOf } from '../api/chatClient';
import { ChatWidgetCallMessageActionDocument } from '../api/ChatWidgetMessages.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import { type MessageAction, parseMessageAction, type WidgetMessage } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { changeMessages } from '../history/pages';
import { useChatHistory } from '../history/useChatHistory';

type Call = { messageId: string; actionId: string };

/** Replaces the button or link with its updated version, or adds a new one at the end. */
function withAction(message: WidgetMessage, action: MessageAction): WidgetMessage {
  const list = action.uiType === 'button' ? 'buttons' : 'actions';
  const isHeld = message[list].some(({ _id }) => _id === action._id);
  const actions = isHeld
    ? message[list].map((each) => (each._id === action._id ? action : each))
    : [...message[list], action];
  return { ...message, [list]: actions };
}

/** Tells the server that a button or link of a message was pressed. */
export function useCallMessageActionMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const history = useChatHistory(chatProps);
  const { chatId } = chatProps;
  const call = useFetcherLog(
    async (variables: Call) => {
      const answer = await chatClient.fetchGql(ChatWidgetCallMessageActionDocument, { ...variables, chatId });
      const { callMessageAction: result } = dataOf(answer);
      if (!result) throw new Error('Failed to call message action');
      return {
        execImmediate: Boolean(result.execImmediate),
        notificationMessage: result.notificationMessage,
        action: parseMessageAction(result.action),
      };
    },
    ['CALL_MESSAGE_ACTION', 'CALL_MESSAGE_ACTION_SUCCESS', 'CALL_MESSAGE_ACTION_ERROR'],
    { includeResponse: true },
  );
  return useMutation({
    mutationKey: getMutationKey('callMessageAction', chatProps),
    mutationFn: call,
    onSuccess: ({ action }, { messageId }) => {
      if (action)
        void history.revise((pages) =>
          changeMessages(pages, [messageId], (message) => withAction(message, action)),
        );
    },
  });
}
