// How the customer can contact a specialist, depending on the order's status.
import { getSimpleStatus, ORDER_STATUSES, type RawOrder } from '@entities/order';

/** The order's relevant data. Empty while the order is unknown. */
export type OrderInfo = {
  isOrderFinished?: boolean;
  isOrderCancelled?: boolean;
  isAddReviewStatus?: boolean;
  isChangeReviewStatus?: boolean;
  authReviewLink?: string;
  /** The specialist who does the job. */
  appointedPrepId?: string;
};

export type ProfileActions = { sendMessage?: true; call?: { phone: string } };
export type ButtonActionsInfo = ProfileActions & {
  /** If set, this is the only button. */
  review?: { canEditReview: boolean; authReviewLink?: string };
};

type Answer = { orders: (Partial<RawOrder> | null)[] | null };
type Meeting = { profileId: string; chatId?: string; phone?: string | null };

export function selectOrderInfo({ orders }: Answer): OrderInfo {
  const order = orders?.[0];
  if (!order) return {};
  const status = Number.parseInt(order.status || '0', 10);
  const simpleStatus = order.status ? getSimpleStatus(status) : undefined;
  return {
    isOrderFinished: simpleStatus === 'orderFinished',
    isOrderCancelled: simpleStatus === 'orderCanceled',
    isAddReviewStatus: status === ORDER_STATUSES.STATUS_40,
    isChangeReviewStatus: status === ORDER_STATUSES.STATUS_60,
    authReviewLink: order.authReviewLink ?? undefined,
    appointedPrepId: order.appointedPrep?.profile?._id,
  };
}

export function getProfileActions(order: OrderInfo, { profileId, chatId, phone }: Meeting): ProfileActions {
  if (order.isOrderCancelled) return {};
  const canWrite = order.appointedPrepId === profileId || Boolean(chatId) || !order.isOrderFinished;
  return { ...(canWrite && { sendMessage: true }), ...(phone && { call: { phone } }) };
}

/** Once the job is done, only the review is offered. */
export function getButtonActions(
  order: OrderInfo,
  profileId: string,
  actions: ProfileActions,
): ButtonActionsInfo {
  const { authReviewLink, isAddReviewStatus, isChangeReviewStatus = false } = order;
  const canReview = order.appointedPrepId === profileId && (isAddReviewStatus || isChangeReviewStatus);
  return canReview ? { review: { canEditReview: isChangeReviewStatus, authReviewLink } } : actions;
}
