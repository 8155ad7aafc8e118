import { usePersistCallback } from '@core/hooks';
import type { CancelPollScreenParams } from '@entities/order';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';

/** Asks why the customer wants to cancel, and then cancels the order. */
export function useCancelOrder(orderId: string, fromSection: CancelPollScreenParams['fromSection']) {
  const { isFocused, navigate } = useVeltoNavigation();
  return usePersistCallback(() => {
    // The pressed menu closes first, and the customer may have left the order by then.
    if (isFocused()) navigate(SCREENS.ORDER.CANCEL_POLL, { orderId, fromSection });
  });
}
