import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import type { CancelPollScreenParams } from '@entities/order';

const sections: Partial<Record<string, string>> = {
  chat: 'chat_order_menu',
  order: 'order_menu',
  order_management: 'order_management_center',
};

type About = Partial<CancelPollScreenParams> & { specialistId?: string };

/** Reports the reasons for cancelling, and the cancelled orders. */
export function useAnalytics({ orderId, specialistId, fromSection }: About) {
  const order = {
    order_id: orderId,
    order_has_nazn: specialistId ? 1 : 0,
    prep_id: specialistId,
    from_section: fromSection ? sections[fromSection] : '',
  };
  return {
    onSelectCancelReason: usePersistCallback((cancel_reason: string) =>
      registerEvent('order_cancel_reason_set', { ...order, cancel_reason }),
    ),
    onOrderHasSuccessfullyCancelled: usePersistCallback(() => registerEvent('order_cancelled', order)),
  };
}
