import { type OrderAnswer, selectOrderScreenInfo } from './order';

/** Later statuses have higher numbers; from 90, an order is cancelled. The server sends them as strings. */
export const ORDER_STATUSES = {
  STATUS_0: 0,
  STATUS_10: 10,
  STATUS_15: 15,
  STATUS_20: 20,
  STATUS_30: 30,
  /** Can be reviewed. */
  STATUS_40: 40,
  /** The review can be changed. */
  STATUS_60: 60,
  STATUS_90: 90,
} as const;

/** What a status means for the customer. An open order counts as hidden while specialists can't see it. */
export type OrderSimpleStatus = 'orderAtWork' | 'orderHidden' | 'orderFinished' | 'orderCanceled';

const { STATUS_0, STATUS_10, STATUS_15, STATUS_20, STATUS_30, STATUS_40, STATUS_60 } = ORDER_STATUSES;
const open = new Set<unknown>([STATUS_0, STATUS_10, STATUS_15]);
const finished = new Set<unknown>([STATUS_20, STATUS_30, STATUS_40, STATUS_60]);

export function getSimpleStatus(status?: number | null, isPublishedToBo?: boolean | null): OrderSimpleStatus {
  if (open.has(status)) return isPublishedToBo ? 'orderAtWork' : 'orderHidden';
  return finished.has(status) ? 'orderFinished' : 'orderCanceled';
}

/** Null if the server sent no number. */
export const readSimpleStatus = (
  status: string | null | undefined,
  isPublishedToBo: boolean | null | undefined,
): OrderSimpleStatus | null =>
  status && !Number.isNaN(Number(status)) ? getSimpleStatus(Number(status), isPublishedToBo) : null;

export function selectSimpleStatus(answer: OrderAnswer): OrderSimpleStatus | null {
  const order = selectOrderScreenInfo(answer);
  return readSimpleStatus(order?.status, order?.toggleBo.isPublished);
}

/** Whether an order's card can be swiped away. */
export const isStatusSwipeable = (status?: OrderSimpleStatus | null): boolean =>
  status !== 'orderAtWork' && status !== 'orderFinished';

type Chosen = { isBanned?: boolean | null };

type Offer<Specialist> = {
  status?: OrderSimpleStatus | null;
  /** The order was only offered to specialists the customer chose. */
  isChosenScenario?: boolean | null;
  /** The first of these specialists. */
  chosen?: Specialist | null;
};

/** The specialist to whom a hidden order was offered, shown instead of its status. */
export const getOfferedTo = <Specialist extends Chosen>({
  status,
  isChosenScenario,
  chosen,
}: Offer<Specialist>): Specialist | undefined =>
  status === 'orderHidden' && isChosenScenario && chosen && !chosen.isBanned ? chosen : undefined;

/** The status of an order that specialists haven't replied to yet. */
export const WAITING_REPLIES_STATUS_TEXT = 'Ждём предложений';

/** The text of an order's status line. */
export function getTitleForSimpleStatus({
  statusDescription,
  ...offer
}: Offer<Chosen & { fullName?: string | null }> & { statusDescription?: string | null }): string {
  const specialist = getOfferedTo(offer);
  return (specialist ? specialist.fullName : statusDescription) ?? '';
}
