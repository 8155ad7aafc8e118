// Lets the customer choose, drop or replace a specialist in an order's chat.
import { type MutateOptions, useQueryClient } from '@tanstack/react-query';
import type { MutationOptions } from '@core/gql/operationHooks';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import type { ChatActionMutation, ChatActionMutationVariables } from '../api/ChatAction.generated';
import type { Container } from '../chatsQuery';
import { modifyMutation } from '../eventBus';
import { findCancelAction, findChooseAction, selectChatActions } from './allowedActions';
import { getChatActionsKey, useMessengerChatsActions } from './chatActionsQuery';
import { createUseChatAction } from './createUseChatAction';

type Variables = ChatActionMutationVariables & Container;
type Options = MutationOptions<ChatActionMutation, Variables>;
/** Callbacks for a single call. Unlike the hook's, they aren't called if the component has unmounted. */
type Callbacks = Pick<MutateOptions<ChatActionMutation, unknown, Variables>, 'onSuccess' | 'onError'>;

export const useOrderChatAction = createUseChatAction(modifyMutation, {
  processResult({ data, variables, publish }) {
    logger.info(
      { msgData: { data, variables, queryKey: useOrderChatAction.getKey() } },
      'useOrderChatAction',
    );
    void publish?.('order:refetch', { orderId: variables.relValue });
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    logger.error(
      {
        error,
        tags: ['#order', 'chatAPI'],
        msgData: { variables, queryKey: useOrderChatAction.getKey() },
        event: { action: 'orderChatAction' },
      },
      'Unknown chat action error',
    );
  },
});

/** `cancelChosenSpec` only exists if this chat's specialist is chosen and can be dropped now. */
export function useCancelChosenSpecAction(
  { chatId, relType, relValue }: Container & { chatId: string },
  options?: Options,
) {
  const { data: actionId } = useMessengerChatsActions(
    { relType, relValue },
    {
      select: (answer) => findCancelAction(selectChatActions(answer, chatId)) ?? null,
      enabled: chatId !== '',
      notifyOnChangeProps: ['data'],
      subscriptions: { withActual: true },
    },
  );
  const { mutateAsync, isPending, isError } = useOrderChatAction(options);
  const cancelChosenSpec = actionId
    ? (callbacks?: Callbacks) => mutateAsync({ chatId, actionId, relType, relValue }, callbacks)
    : null;
  return { cancelChosenSpec, isOrderFetching: isPending, isError };
}

export function useChooseSpecialistAction({ relType, relValue }: Container, options?: Options) {
  const container = { relType, relValue };
  const { data } = useMessengerChatsActions(container, {
    notifyOnChangeProps: ['data'],
    subscriptions: { withActual: true },
  });
  const cache = useQueryClient();
  const { mutate, isPending } = useOrderChatAction(options);

  /** Null if the chat doesn't offer it. */
  const chooseSpecialist = usePersistCallback((chatId: string, callbacks?: Callbacks): void | null => {
    // Doesn't use `data`: right after another action, the component hasn't rendered with the new actions yet.
    const latest = cache.getQueryData(getChatActionsKey(container));
    const actionId = findChooseAction(selectChatActions(latest, chatId));
    if (!actionId) return null;
    mutate({ chatId, actionId, ...container }, callbacks);
  });
  return {
    chooseSpecialist,
    getCanChoose: (chatId: string) => Boolean(findChooseAction(selectChatActions(data, chatId))),
    isOrderFetching: isPending,
  };
}

type UpdateCallbacks = {
  onSuccess: () => void;
  onCancelSpecError: (error: unknown) => void;
  /** Called without an error if the other chat doesn't offer to choose its specialist. */
  onChooseSpecError: (error?: unknown) => void;
};

/** Replaces the chosen specialist, whose chat is `chatId`, with another. */
export function useUpdateChosenSpecialistAction(chosen: Container & { chatId: string }) {
  const { cancelChosenSpec } = useCancelChosenSpecAction(chosen);
  const { chooseSpecialist } = useChooseSpecialistAction(chosen);

  async function updateChosenSpec(
    chatId: string,
    { onSuccess, onCancelSpecError, onChooseSpecError }: UpdateCallbacks,
  ): Promise<void> {
    await cancelChosenSpec?.({ onError: onCancelSpecError });
    const answer = chooseSpecialist(chatId, { onSuccess, onError: onChooseSpecError });
    if (answer === null) onChooseSpecError();
  }
  return { updateChosenSpec, chooseSpecialist };
}
