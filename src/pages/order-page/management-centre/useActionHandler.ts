import { createElement } from 'react';
import { showToast } from '@libs/uikit-rn';
import { OrderToast } from '../menu/OrderToast';
import { useCancelOrder } from '../menu/useCancelOrder';
import { useChangeSpecSearch } from '../menu/useChangeSpecSearch';
import type { ActionRecord } from './managementCenter';
import { useActualizeOrderByID } from './useActualizeOrder';

const failure = 'Что-то пошло не так';

/** Runs the pressed action. Afterwards, the order is refetched whatever the result. */
export function useActionHandler(orderId: string, refetchOrder: () => void) {
  const cancel = useCancelOrder(orderId, 'order_management');
  const hide = useChangeSpecSearch({ orderId, isPublished: false, failure });
  const publish = useChangeSpecSearch({ orderId, isPublished: true, failure });
  const { mutate: boost } = useActualizeOrderByID({
    onError: () => showToast(createElement(OrderToast, null, 'Ошибка буста заказа')),
    onSettled: refetchOrder,
  });
  const handlers: Partial<Record<string, () => void>> = {
    HIDE_FROM_BO: hide,
    PUBLICATE_TO_BO: publish,
    BOOST_ORDER: () => boost({ orderId, buttonValue: 'DEFAULT' }),
    CANCEL_ORDER() {
      cancel();
      refetchOrder();
    },
  };
  return ({ type }: ActionRecord) => handlers[type ?? '']?.();
}
