import { selectOrderScreenInfo, useOrderByIdWithoutSubscriptions } from '@entities/order';

/** The order's data for its menu. The order's screen subscribes to changes, which also update the menu. */
export const useOrderInfo = (orderId: string) =>
  useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data'] },
  );
