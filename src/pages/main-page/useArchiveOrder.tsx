import { buildLocalEventContextHelpers } from '@core/event-bus';
import { ActionToastWithCancel, showFailure, showToast } from '@libs/uikit-rn';
import { useAddOrderToArchive, useRemoveOrderFromArchive } from './archive';
import { useInvalidateMainScreenQuery, useMainScreenVariables } from './mainBlocksQuery';
import { trackHomeOrderDismissed } from './trackers';

const { useEventPublish } = buildLocalEventContextHelpers();

/** Removes an order from the main screen and offers to undo it. Its card leaves before the request starts. */
export function useArchiveOrder(): (orderId: string) => void {
  const publish = useEventPublish();
  const { geoCityId } = useMainScreenVariables();
  const fetchAgain = useInvalidateMainScreenQuery();
  const tellAndFetchAgain = (failure: string) => () => {
    showFailure(failure);
    void fetchAgain();
  };
  const { mutate: bringBack } = useRemoveOrderFromArchive({
    onError: tellAndFetchAgain('Не удалось разархивировать заказ'),
  });
  const { mutate: archive } = useAddOrderToArchive({
    onSuccess: (_answer, variables) =>
      showToast(
        <ActionToastWithCancel cancel={() => bringBack(variables)}>
          Убрали заказ. Теперь он будет храниться в вашем профиле
        </ActionToastWithCancel>,
      ),
    onError: tellAndFetchAgain('Не удалось отправить заказ в архив'),
  });
  return (orderId) => {
    const orderIds = [orderId];
    void publish('orders:archive', { geoCityId, orderIds });
    archive({ input: { orderIds }, geoCityId });
    trackHomeOrderDismissed({ order_id: orderId });
  };
}
