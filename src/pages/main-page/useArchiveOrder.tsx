import { buildLocalEventContextHelpers } from '@core/event-bus';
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
  // The server may have done what it was asked, although its response was lost.
  const { mutate: bringBack } = useRemoveOrderFromArchive({
    async onError(_error, { input }) {
      const isBack = await lookForOrder(input.orderIds[0]!);
      if (!isBack) showFailure('Не удалось разархивировать заказ');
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
    async onError(_error, variables) {
      const isStillThere = await lookForOrder(variables.input.orderIds[0]!);
      if (isStillThere === false) tellArchived(variables);
      else showFailure('Не удалось отправить заказ в архив');
    },
  });
  return (orderId) => {
    void publish('orders:archive', { geoCityId, orderIds: [orderId] });
    archive({ input: { orderIds: [orderId] }, geoCityId });
    trackHomeOrderDismissed({ order_id: orderId });
  };
}
