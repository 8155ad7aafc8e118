// The data that a card shows about its order.
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import {
  getSimpleStatus,
  isChosenScenario,
  type OrderSimpleStatus,
  WAITING_REPLIES_STATUS_TEXT,
} from '@entities/order';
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

function readStatus({ status, isPublishedToBo }: CardOrder): OrderSimpleStatus | null {
  const number = status ? Number(status) : Number.NaN;
  return Number.isNaN(number) ? null : getSimpleStatus(number, Boolean(isPublishedToBo));
}

export function readOrder(order: CardOrder) {
  const appointed = order.appointedPrep?.profile;
  const profile = {
    avatar: resolveUrlWithoutProtocol(appointed?.avatar),
    isOnline: appointed?.onlineStatus?.status === 'ONLINE',
    isBanned: appointed?.isBanned ?? false,
  };
  const lastMark = getLastReviewRating(order);
  const reviewLink = order.authReviewLink;
  const status = readStatus(order);
  const isOffered = isChosenScenario(order);
  const isNotYetPublished = status === 'orderHidden' && order.wasOncePublishedToBo === false;
  const isBeingPublished = isNotYetPublished && !isOffered;
  return {
    /** Also true if the order was only offered to one specialist. */
    isNotYetPublished,
    /** Specialists will see the new order in a moment, so it isn't called hidden. */
    isBeingPublished,
    /** For the line above the title, and its icon. */
    state: {
      status: isBeingPublished ? 'orderAtWork' : status,
      statusDescription: isBeingPublished ? WAITING_REPLIES_STATUS_TEXT : order.statusDescription,
      chosen: order.chosen?.[0],
      isChosenScenario: isOffered,
      isBoostedRecently: order.isBoostedRecently ?? false,
      profile,
    },
    views: order.viewsInBackoffice ?? 0,
    replies: order.responses?.length ?? 0,
    updates: getUnreadMessagesCount(order.orderUser, appointed?._id),
    reviewRating: lastMark ?? undefined,
    isRatingVisible: Boolean(reviewLink || lastMark) && !profile.isBanned,
    /** Only set if the order can be rated and hasn't been yet. */
    linkToRate: lastMark ? null : reviewLink,
  };
}
