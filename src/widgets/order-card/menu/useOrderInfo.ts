import { selectOrderScreenInfo, useOrderByIdWithoutSubscriptions } from '@entities/order';

/** The order as the menu sees it. The order's screen hears of changes, and the menu with it. */
export const useOrderInfo = (orderId: string) =>
  useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data'] },
  );
