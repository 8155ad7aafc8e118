import { ORDER_STATUSES, WAITING_REPLIES_STATUS_TEXT } from '@entities/order';
import type { RepliesStatusInfo } from '../block/blockSettings';

const { STATUS_10, STATUS_90 } = ORDER_STATUSES;

export const CANCEL_STATUS_TEXT = 'Заказ отменён';

type OrderState = {
  /** NaN while the order is unknown. */
  orderStatus: number;
  /** Specialists see the order. */
  orderIsPublished?: boolean;
  /** The order was only sent to one specialist. */
  isChosenScenario?: boolean | null;
  hasRepliesWithMessageFromSpec: boolean;
};

/** The line above the replies. */
export function selectOrderRepliesStatus({
  orderStatus,
  orderIsPublished,
  isChosenScenario,
  hasRepliesWithMessageFromSpec,
}: OrderState): RepliesStatusInfo {
  if (!orderStatus) return { statusText: 'Заказ не уточнен' };
  if (orderStatus === STATUS_10 && !hasRepliesWithMessageFromSpec) {
    if (isChosenScenario) return { statusText: 'Ждём специалиста', withDots: true };
    return orderIsPublished
      ? { statusText: WAITING_REPLIES_STATUS_TEXT, withDots: true }
      : { statusText: 'Заказ скрыт' };
  }
  return { statusText: orderStatus >= STATUS_90 ? CANCEL_STATUS_TEXT : 'Предложения' };
}
