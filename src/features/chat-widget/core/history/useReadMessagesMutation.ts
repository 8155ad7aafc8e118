import { useMutation } from '@tanstack/react-query';
import { getSignedInCustomer, requireCustomer } from '@core/network';
import { onceForEach } from '@core/onceForEach';
import { dataOf } from '../api/chatClient';
import { ChatWidgetMessageShownDocument } from '../api/ChatWidgetMessageShown.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import { useFetcherLog } from '../events/useFetcherLog';
import { changeMessages } from './pages';
import { useChatHistory } from './useChatHistory';

/** In milliseconds. Doubles after every attempt, so that they last for three minutes without a network. */
const TRY_AGAIN_AFTER = 3000;
const ATTEMPTS = 7;

type Shown = { shownMessagesIds: string[] };

const findReader = onceForEach((_shown: Shown) => getSignedInCustomer());

/**
 * Tells the server which messages the customer has seen. They are marked as read immediately, and stay so if the
 * request fails. No later request would include them, so this one is repeated.
 */
export function useReadMessagesMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const history = useChatHistory(chatProps);
  const tell = useFetcherLog(
    async (variables: Shown) => {
      await requireCustomer(await findReader(variables)); // somebody else may have signed in since the last attempt
      const answer = dataOf(await chatClient.fetchGql(ChatWidgetMessageShownDocument, variables));
      if (!answer.messageShown?.published) throw new Error('Failed to mark message as read');
      return answer;
    },
    ['SHOWN_MESSAGES', 'SHOWN_MESSAGES_SUCCESS', 'SHOWN_MESSAGES_ERROR'],
  );
  return useMutation({
    mutationKey: getMutationKey('read', chatProps),
    mutationFn: (variables: Shown) => {
      void history.revise((pages) =>
        changeMessages(pages, variables.shownMessagesIds, (message) =>
          message.isUnread ? { ...message, isUnread: false } : message,
        ),
      );
      return tell(variables);
    },
    retry: ATTEMPTS - 1,
    retryDelay: (failures) => TRY_AGAIN_AFTER * 2 ** failures,
  });
}
