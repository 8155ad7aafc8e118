import { buildLocalEventContextHelpers } from '@core/event-bus';
import { isNetworkConnectionError } from '@core/network';
import { ActionToastWithCancel, showFailure, showToast } from '@libs/uikit-rn';
import { useAddOrderToArchive, useRemoveOrderFromArchive } from './archive';
import { useLookForOrder, useMainScreenVariables } from './mainBlocksQuery';
import { trackHomeOrderDismissed } from './trackers';

const { useEventPublish } = buildLocalEventContextHelpers();

/** Removes an order from the main screen and offers to undo it. Its card leaves before the request starts. */
export function useArchiveOrder(): (orderId: string) => void {
  const publish = useEventPublish();
  const { geoCityId } = useMainScreenVariables();
  const lookForOrder = useLookForOrder();
  /**
   * Whether the server has done what it was asked, although its response was lost. The cards are loaded again in any
   * case.
   */
  const hasWorked = async (error: unknown, orderIds: string[], isOnScreen: boolean) => {
    const found = lookForOrder(orderIds[0]!);
    return isNetworkConnectionError(error) && (await found) === isOnScreen;
  };
  const { mutate: bringBack } = useRemoveOrderFromArchive({
    async onError(error, { input }) {
      if (!(await hasWorked(error, input.orderIds, true))) showFailure('Не удалось разархивировать заказ');
    },
  });
  const tellArchived = (variables: Parameters<typeof bringBack>[0]) =>
    showToast(
      <ActionToastWithCancel cancel={() => bringBack(variables)}>
        Убрали заказ. Теперь он будет храниться в вашем профиле
      </ActionToastWithCancel>,
    );
  const { mutate: archive } = useAddOrderToArchive({
    onSuccess: (_answer, variables) => tellArchived(variables),
    async onError(error, variables) {
      if (await hasWorked(error, variables.input.orderIds, false)) tellArchived(variables);
      else showFailure('Не удалось отправить заказ в архив');
    },
  });
  return (orderId) => {
    void publish('orders:archive', { geoCityId, orderIds: [orderId] });
    archive({ input: { orderIds: [orderId] }, geoCityId });
    trackHomeOrderDismissed({ order_id: orderId });
  };
}
