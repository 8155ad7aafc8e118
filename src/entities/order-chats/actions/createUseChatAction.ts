import type { Heard, MutationHook, MutationOptions } from '@core/gql/operationHooks';
import { useChatActionMutation } from '../api/ChatAction.generated';
import { useChatAdditionalActionMutation } from '../api/MessengerChatsActions.generated';
import type { Container } from '../chatsQuery';
import { type modifyMutation, useEventPublish } from '../eventBus';

type ModifyMutation = typeof modifyMutation;

/**
 * The mutation only completes once the chat's actions have been refetched, so that nothing outdated can be pressed.
 * The hook's own `onSuccess` is called before that, as soon as the server has responded.
 */
const withFreshActions =
  <Data, Variables extends object>(useGenerated: MutationHook<Data, Variables>) =>
  (modify: ModifyMutation, processing: Parameters<typeof modify<Data, Variables & Container>>[1] = {}) => {
    // The ID of the chats' container is sent along and comes back here.
    const useModified = modify(useGenerated as MutationHook<Data, Variables & Container>, {
      ...processing,
      // The server has already acted, so this neither delays nor changes the result.
      processResult: (result) => void processing.processResult?.(result),
    });
    function useAction(options?: MutationOptions<Data, Heard<Variables & Container>>) {
      const publish = useEventPublish();
      return useModified({
        ...options,
        async onSuccess(...answer) {
          void options?.onSuccess?.(...answer);
          const { relType, relValue } = answer[1] as Container;
          await publish('chat:actions:refetch', { relType, relValue });
        },
      });
    }
    return Object.assign(useAction, { getKey: useModified.getKey });
  };

export const createUseChatAction = withFreshActions(useChatActionMutation);
/** Every action of a chat runs under this key, whoever has started it. */
export const chatActionKey = useChatActionMutation.getKey();
export const createUseChatAdditionalAction = withFreshActions(useChatAdditionalActionMutation);
