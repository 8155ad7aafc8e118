import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { AppointedPrepFragmentFragment, OrderByIdQuery } from './api/OrderById.generated';
import type { WasOrderOncePublishedQuery } from './api/WasOrderOncePublished.generated';

type FetchedOrder = NonNullable<NonNullable<OrderByIdQuery['orders']>[number]>;

/** An order as the server sends it. */
export type RawOrder = FetchedOrder & {
  /**
   * When the management centre arrived, in milliseconds. The wait before the next boost counts from here. It is
   * stored with the order, so that a screen that finds the order in the cache continues the same wait.
   */
  managementCenterTime?: number;
  /** The status that the server's response had. What the order allows, such as `canCancel`, belongs to it. */
  answeredStatus?: string | null;
};

/** What the order query caches. */
export type OrderAnswer = { orders: (RawOrder | null)[] | null };

type AppointedProfile = NonNullable<AppointedPrepFragmentFragment['profile']> & {
  isOnline: boolean;
  isBanned: boolean;
  rank: string | null;
};

/** An order in the form that screens use. */
export type OrderScreenInfo = Pick<
  FetchedOrder,
  | '_id'
  | 'orderTitle'
  | 'status'
  | 'statusDescription'
  | 'isOtznm'
  | 'wizardSession'
  | 'authReviewLink'
  | 'region'
  | 'chosen'
  | 'hasReview'
> & {
  /** The branch for the order's city. */
  projectId: string | null | undefined;
  gityId: string | null | undefined;
  pservicesIds: string[];
  executionAddress:
    | (Omit<NonNullable<FetchedOrder['executionAddress']>, 'coords'> & {
        coords: { lat: number; lon: number } | null;
      })
    | null;
  isTermAssumed: true | null;
  executionDateAndTime: ExecutionDateAndTime | null;
  canEdit: boolean;
  canCancel: boolean;
  toggleBo: ToggleBo;
  /** The specialist who does the job. */
  appointedProfile: AppointedProfile | null;
  isBoostedRecently: boolean;
};

type ExecutionDateAndTime = {
  /** Milliseconds. */
  dateTimestamp: number;
  time: string | null;
};

/** Whether specialists see the order, and whether the customer may change that. */
type ToggleBo = { isPublished: boolean; canChangeToBo: boolean };

export const selectOrder = (answer: OrderAnswer | undefined): RawOrder | undefined =>
  answer?.orders?.[0] ?? undefined;

export function selectExecutionDateAndTime(answer: OrderAnswer): ExecutionDateAndTime | null {
  const { date, time } = selectOrder(answer)?.executionDateAndTime ?? {};
  return date?.timestampMs ? { dateTimestamp: Number(date.timestampMs), time: time?.short || null } : null;
}

type Toggle = { [Field in keyof ToggleBo]?: boolean | null };
/** Subscriptions select fewer fields than the order query. */
type ToggleAnswer = {
  orders?: readonly ({ processingDescriptionBlock?: { toggleBO?: Toggle | null } | null } | null)[] | null;
};

export function selectToggleBO(answer: ToggleAnswer | undefined): ToggleBo {
  const toggle = answer?.orders?.[0]?.processingDescriptionBlock?.toggleBO;
  return { isPublished: Boolean(toggle?.isPublished), canChangeToBo: Boolean(toggle?.canChangeToBo) };
}

function toExecutionAddress(address: FetchedOrder['executionAddress']): OrderScreenInfo['executionAddress'] {
  if (!address) return null;
  const { lat, lon } = address.coords ?? {};
  return { ...address, coords: lat && lon ? { lat, lon } : null };
}

function toAppointedProfile(appointed: FetchedOrder['appointedPrep']): AppointedProfile | null {
  if (!appointed?.profile?._id) return null;
  const { profile, contacts } = appointed;
  return {
    ...profile,
    avatar: resolveUrlWithoutProtocol(profile.avatar),
    isOnline: profile.onlineStatus?.status === 'ONLINE',
    isBanned: profile.isBanned ?? false,
    rank: profile.averageReviewsRank,
    phone: contacts?.phone ?? null, // the one the customer may call
  };
}

/** Converts the server's response into the form that screens use. Returns null if it contains no order. */
export function selectOrderScreenInfo(answer: OrderAnswer): OrderScreenInfo | null {
  const order = selectOrder(answer);
  if (!order) return null;
  return {
    _id: order._id,
    orderTitle: order.orderTitle,
    status: order.status,
    projectId: order.city?.project?._id,
    gityId: order.city?.gityId,
    statusDescription: order.statusDescription,
    isOtznm: order.isOtznm,
    wizardSession: order.wizardSession,
    authReviewLink: order.authReviewLink,
    region: order.region,
    pservicesIds: (order.pservices ?? []).flatMap((service) => service?._id || []),
    executionAddress: toExecutionAddress(order.executionAddress),
    isTermAssumed: order.commonService?.isTermAssumed || null,
    executionDateAndTime: selectExecutionDateAndTime(answer),
    canEdit: Boolean(order.canEditOrder),
    canCancel: Boolean(order.canCancel),
    toggleBo: selectToggleBO(answer),
    appointedProfile: toAppointedProfile(order.appointedPrep),
    chosen: order.chosen,
    isBoostedRecently: order.isBoostedRecently ?? false,
    hasReview: order.hasReview,
  };
}

export const canCancelOrder = ({
  canCancel,
  hasReview,
}: Pick<OrderScreenInfo, 'canCancel' | 'hasReview'>): boolean => canCancel && !hasReview;

export const orderOncePublishedSelector = (
  answer: WasOrderOncePublishedQuery | OrderAnswer | undefined,
): boolean => answer?.orders?.[0]?.wasOncePublishedToBo ?? false;

/** Whether the order was only offered to specialists the customer chose. Null while the server hasn't decided. */
export function isChosenScenario({
  wasOncePublishedToBo,
  chosen,
}: {
  wasOncePublishedToBo?: boolean | null;
  chosen?: readonly unknown[] | null;
}): boolean | null {
  return typeof wasOncePublishedToBo === 'boolean' ? !wasOncePublishedToBo && Boolean(chosen?.[0]) : null;
}
