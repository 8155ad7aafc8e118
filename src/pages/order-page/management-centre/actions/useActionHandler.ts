import { useCancelOrder } from '../../menu/useCancelOrder';
import { useChangeSpecSearch } from '../../menu/useChangeSpecSearch';
import type { ActionRecord } from '../managementCenter';
import { useActualizeOrder } from './useActualizeOrder';

const failure = 'Что-то пошло не так';

type Options = { orderId: string; refetchOrder: () => void };

/** Runs the pressed action. Afterwards, the order is refetched whatever the result. */
export function useActionHandler({ orderId, refetchOrder }: Options) {
  const cancel = useCancelOrder(orderId, 'order_management');
  const hide = useChangeSpecSearch({ orderId, isPublished: false, failure });
  const publish = useChangeSpecSearch({ orderId, isPublished: true, failure });
  const boost = useActualizeOrder(orderId);
  const handlers: Partial<Record<string, () => void>> = {
    HIDE_FROM_BO: hide,
    PUBLICATE_TO_BO: publish,
    BOOST_ORDER: () => void boost('DEFAULT').then(refetchOrder, refetchOrder),
    CANCEL_ORDER() {
      cancel();
      refetchOrder();
    },
  };
  return { handleAction: ({ type }: ActionRecord) => handlers[type ?? '']?.() };
}
