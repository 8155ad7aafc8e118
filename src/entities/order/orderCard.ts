import type { RateMark } from '@libs/uikit-rn';
import { getOrderImagePattern, ORDER_IMAGE_PATTERN_DEFAULT_OPACITY } from './image-pattern/imagePattern';
import { isNewOrder } from './newOrders';
import { isChosenScenario, type RawOrder } from './order';
import { getTitleForSimpleStatus, type OrderSimpleStatus, WAITING_REPLIES_STATUS_TEXT } from './simpleStatus';
import { getIconForSimpleStatus } from './SimpleStatusIcon';

/** What every list of orders requests. No field is optional, so that no list can forget one. */
type ListedOrder = {
  statusDescription: string | null;
  wasOncePublishedToBo: boolean | null;
  isBoostedRecently: boolean | null;
  chosen: RawOrder['chosen'];
  viewsInBackoffice: number | null | undefined;
  responses: readonly unknown[] | null;
  authReviewLink: string | null | undefined;
  wizardSession: string | null;
};

/** What each list finds out in its own way. */
type OwnFacts = {
  orderId: string;
  status: OrderSimpleStatus | null;
  /** The specialist who does the job. */
  profile: { avatar: string | null; isOnline: boolean; isBanned: boolean } | undefined;
  /** The number of unread messages. */
  updates: number;
  isRatingVisible: boolean;
  reviewRating: RateMark | undefined;
};

/** What an order's card shows. */
export function readOrderCard(order: ListedOrder, { status, profile, ...own }: OwnFacts) {
  const isOffered = isChosenScenario(order);
  const isNotYetPublished = status === 'orderHidden' && order.wasOncePublishedToBo === false;
  const isBeingPublished = isNotYetPublished && !isOffered && isNewOrder(own.orderId);
  const state = {
    status: isBeingPublished ? 'orderAtWork' : status,
    statusDescription: isBeingPublished ? WAITING_REPLIES_STATUS_TEXT : order.statusDescription,
    chosen: order.chosen?.[0],
    isChosenScenario: isOffered,
    isBoostedRecently: order.isBoostedRecently ?? false,
    profile,
  } as const;
  return {
    /** Also true if the order was only offered to one specialist. */
    isNotYetPublished,
    /** Only set if the order can be rated and hasn't been yet. */
    linkToRate: own.reviewRating ? null : order.authReviewLink,
    card: {
      ...own,
      status: getTitleForSimpleStatus(state),
      icon: getIconForSimpleStatus(state),
      views: order.viewsInBackoffice ?? 0,
      replies: order.responses?.length ?? 0,
      backgroundImage: getOrderImagePattern(order.wizardSession),
      backgroundImageOpacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
    },
  };
}
