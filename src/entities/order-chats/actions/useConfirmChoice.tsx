import { useQueryClient } from '@tanstack/react-query';
import { ActionToastWithCancel, hideToast, showFailure, showToast } from '@libs/uikit-rn';
import type { Container } from '../chatsQuery';
import { findCancelAction, selectChatActions } from './allowedActions';
import { getChatActionsKey } from './chatActionsQuery';
import { useOrderChatAction } from './useOrderChatAction';

/**
 * Returns a function that tells the customer whom they have chosen, and offers to undo it. It can be called, and the
 * choice undone, after the component has unmounted.
 */
export function useConfirmChoice({ relType, relValue, chatId }: Container & { chatId: string }) {
  const container = { relType, relValue };
  const cache = useQueryClient();
  const { mutateAsync } = useOrderChatAction({ onSuccess: hideToast, onError: () => showFailure() });
  const queryKey = getChatActionsKey(container);
  const findUndoing = () => findCancelAction(selectChatActions(cache.getQueryData(queryKey), chatId));
  const undo = async () => {
    // The chat's new actions may still be loading.
    if (!findUndoing()) await cache.refetchQueries({ queryKey }, { cancelRefetch: false });
    const actionId = findUndoing();
    if (!actionId) return showFailure();
    void mutateAsync({ chatId, actionId, ...container }).catch(() => {}); // `onError` reports it
  };
  return (profileName: string) =>
    showToast(
      <ActionToastWithCancel
        cancel={() => void undo()}
      >{`${profileName} выполнит ваш заказ`}</ActionToastWithCancel>,
    );
}
