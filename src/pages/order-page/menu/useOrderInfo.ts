import { selectOrderScreenInfo, useOrderByIdWithoutSubscriptions } from '@entities/order';

/**
 * The order's data for its menu. The order's screen loads it and subscribes to changes, which also update the menu.
 * The menu goes while a failed order is loading, so if it loaded the order whenever it comes back, that would never end.
 */
export const useOrderInfo = (orderId: string) =>
  useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data'], refetchOnMount: false },
  );
