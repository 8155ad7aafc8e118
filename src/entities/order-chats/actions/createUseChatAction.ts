import type { buildLocalEventContextHelpers } from '@core/event-bus';
import type { MutationHook } from '@core/gql/operationHooks';
import { useChatActionMutation } from '../api/ChatAction.generated';
import { useChatAdditionalActionMutation } from '../api/MessengerChatsActions.generated';
import type { Container } from '../chatsQuery';

type ModifyMutation = ReturnType<typeof buildLocalEventContextHelpers>['modifyMutation'];

/**
 * The mutation only completes once the chat's actions have been refetched, so that the actions on offer are up to
 * date.
 */
const withFreshActions =
  <Data, Variables extends object>(useGenerated: MutationHook<Data, Variables>) =>
  (
    modify: ModifyMutation,
    { processResult, processError }: Parameters<typeof modify<Data, Variables & Container>>[1] = {},
  ) =>
    // The ID of the chats' container is sent along and comes back here.
    modify(useGenerated as MutationHook<Data, Variables & Container>, {
      processError,
      async processResult(result) {
        void processResult?.(result);
        const { relType, relValue } = result.variables as Container;
        await result.publish?.('chat:actions:refetch', { relType, relValue });
      },
    });

export const createUseChatAction = withFreshActions(useChatActionMutation);
/** Every action of a chat runs under this key, whoever has started it. */
export const chatActionKey = useChatActionMutation.getKey();
export const createUseChatAdditionalAction = withFreshActions(useChatAdditionalActionMutation);
