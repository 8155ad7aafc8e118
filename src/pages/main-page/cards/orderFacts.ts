// The data that a card shows about its order.
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { readOrderCard, readSimpleStatus } from '@entities/order';
import type { RateMark } from '@libs/uikit-rn';
import type { OrdersNode } from '../mainScreenList';

export type CardOrder = NonNullable<OrdersNode['order']>;

/** The customer's rating, or null. */
export function getLastReviewRating({ lastWrittenReview }: Pick<CardOrder, 'lastWrittenReview'>) {
  const mark = lastWrittenReview?.veltoMark;
  return mark && mark !== '0' ? (mark as RateMark) : null;
}

/** Once a specialist is chosen, only their messages count. */
export function getUnreadMessagesCount(orderUser: CardOrder['orderUser'], profileId?: string): number {
  const chats = orderUser?.chatsWithProfiles ?? [];
  const isWithProfile = (chat: (typeof chats)[number]) =>
    chat?.users?.some((user) => user?.profile?._id === profileId);
  const counted = profileId ? [chats.find(isWithProfile)] : chats;
  return counted.reduce((sum, chat) => sum + (chat?.unreadMessageCount ?? 0), 0);
}

export function readOrder(order: CardOrder) {
  const appointed = order.appointedPrep?.profile;
  const isBanned = appointed?.isBanned ?? false;
  const mark = getLastReviewRating(order);
  return readOrderCard(order, {
    orderId: order._id,
    status: readSimpleStatus(order.status, order.isPublishedToBo),
    profile: {
      avatar: resolveUrlWithoutProtocol(appointed?.avatar),
      isOnline: appointed?.onlineStatus?.status === 'ONLINE',
      isBanned,
    },
    updates: getUnreadMessagesCount(order.orderUser, appointed?._id),
    isRatingVisible: Boolean(order.authReviewLink || mark) && !isBanned,
    reviewRating: mark ?? undefined,
  });
}
