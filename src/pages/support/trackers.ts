import { registerEvent } from '@core/analytics';

/** `order_id` is the order the customer asks about. */
type Question = { order_id: string | null; from_section: string };

export const trackOrderSupportShown = (payload: Question): void =>
  registerEvent('order_support_shown', payload);
export const trackOrderSupportClicked = (payload: Question & { support_type: string }): void =>
  registerEvent('order_support_clicked', payload);
export const trackOrderSupportChatClicked = (payload: Question & { support_type?: string }): void =>
  registerEvent('order_support_chat_clicked', payload);
