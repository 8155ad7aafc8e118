import { usePersistCallback } from '@core/hooks';
import type { CancelPollScreenParams } from '@entities/order';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';

/** Asks why the customer wants to cancel, and then cancels the order. */
export function useCancelOrder(orderId: string, fromSection: CancelPollScreenParams['fromSection']) {
  const { navigate } = useVeltoNavigation();
  return usePersistCallback(() => navigate(SCREENS.ORDER.CANCEL_POLL, { orderId, fromSection }));
}
