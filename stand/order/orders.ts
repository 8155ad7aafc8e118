import { createHash } from 'node:crypto';
import { dayOf, times } from '../dates';
import type { Specialist } from '../profile/specialists';
import { findSuitable } from '../profile/suitable';

/** That the order was sent to a specialist, who may have looked at it. */
export type Invitation = {
  profileId: string;
  sentAt: number;
  viewedAt: number | null;
  /** The server chose the specialist, not the customer. */
  isByServer: boolean;
};

/** Times are in milliseconds, specialists are named by their ids. */
export type Order = {
  id: string;
  customerId: string;
  title: string;
  madeAt: number;
  /** Open up to 15; 20 to 60 once a specialist is found (40: can be reviewed); from 90 on cancelled. */
  status: number;
  isPublished: boolean;
  wasPublished: boolean;
  /** The server doesn't let its customer cancel it, though it says that they can. */
  keepsOpen: boolean;
  /** Its customer chooses and reviews a specialist without anybody at the app. */
  runsItself: boolean;
  /** The customer has taken it off the main screen. */
  isArchived: boolean;
  /** While the order stands out among others. */
  boostedAt: number | null;
  /** How long it then does, before it can be boosted again. Null: for good. */
  boostTime: number | null;
  serviceId: string;
  cityId: string;
  /** Null when the customer and the specialist needn't meet. */
  address: string | null;
  /** Null when nobody knows where on the map the address is. */
  coordinates: { lat: number; lon: number } | null;
  /** When the work is to begin. */
  startsAt: number;
  /** The customer has named an hour, not only the day. */
  hasHour: boolean;
  /** Keeps the list of those who can do the work short. */
  suitableCount: number | null;
  invitations: Invitation[];
  /** Whoever has written to the customer about it. */
  repliedIds: string[];
  /** To whom the customer has offered it. */
  chosenIds: string[];
  refusedIds: string[];
  appointedId: string | null;
  /** The questionnaire's session that the order was made in. */
  sessionId: string;
  /** Opens the review form to whoever has the link. */
  hash: string;
};

export const anOrder = (fields?: Partial<Order>): Order => {
  const id = fields?.id ?? '812';
  const madeAt = fields?.madeAt ?? Date.now();
  const isPublished = fields?.isPublished ?? true;
  return {
    id,
    customerId: '42',
    title: 'Заменить смеситель на кухне',
    madeAt,
    status: 10,
    isPublished,
    wasPublished: isPublished,
    keepsOpen: false,
    runsItself: false,
    isArchived: false,
    boostedAt: null,
    boostTime: 90 * times.minute,
    serviceId: '22100',
    cityId: 'msk',
    address: 'Лесная ул., 7',
    coordinates: { lat: 55.7795, lon: 37.593 },
    startsAt: Date.parse(`${dayOf(madeAt + 2 * times.day)}T18:00+03:00`),
    hasHour: true,
    suitableCount: null,
    invitations: [],
    repliedIds: [],
    chosenIds: [],
    refusedIds: [],
    appointedId: null,
    sessionId: `session-${id}`,
    hash: createHash('md5').update(`order ${id}`).digest('hex'),
    ...fields,
  };
};

export const isOpen = ({ status }: Order) => status < 20;
/** What somebody works on stays in sight. */
export const canBeArchived = ({ status }: Order) => status < 20 || status >= 40;
/** Whoever has replied must have looked at it. */
export const viewsOf = ({ invitations, repliedIds }: Order) =>
  new Set([
    ...invitations.filter(({ viewedAt }) => viewedAt !== null).map(({ profileId }) => profileId),
    ...repliedIds,
  ]).size;

/** To whom the customer has offered the order, and who got it. */
export const chosenFor = (order: Order | undefined): string[] =>
  order ? [...new Set([...order.chosenIds, ...(order.appointedId ? [order.appointedId] : [])])] : [];

/** Where the customer reviews whoever does the work. */
export const reviewLinkOf = ({ id, appointedId, hash }: Order) =>
  appointedId && `/profile/${appointedId}/reviews/add/?o=${id}&hsh=${hash}`;

/** Whoever can do the work, the best first. */
export const suitableFor = (
  { cityId, serviceId, suitableCount }: Order,
  specialists: Specialist[],
): Specialist[] =>
  findSuitable(specialists, { cityId, serviceIds: [serviceId], isPerson: true }).slice(
    0,
    suitableCount ?? undefined,
  );

/** An order that so many specialists have looked at, first of all those who have replied. */
export function seen(order: Order, count: number, specialists: Specialist[]): Order {
  const others = suitableFor(order, specialists).map(({ id }) => id);
  const ids = new Set([...order.repliedIds, ...others]);
  const invitations = [...ids].slice(0, count).map((profileId, index) => ({
    profileId,
    sentAt: order.madeAt,
    viewedAt: order.madeAt + (index + 1) * times.minute,
    isByServer: true,
  }));
  return { ...order, invitations };
}

/** One that waits, one to review, one reviewed; and in the archive one that was cancelled. */
export function makeOrders(specialists: Specialist[], now: number): Order[] {
  const daysAgo = (days: number) => now - days * times.day;
  return [
    seen(
      anOrder({ madeAt: now - 3 * times.hour, repliedIds: ['1001', '1002', '1003', '1004'] }),
      24,
      specialists,
    ),
    anOrder({
      id: '798',
      title: 'Устранить протечку в ванной',
      madeAt: daysAgo(40),
      status: 40,
      serviceId: '22101',
      repliedIds: ['1001', '1002', '1003', '1004'],
      appointedId: '1001',
    }),
    anOrder({
      id: '640',
      title: 'Уборка квартиры',
      madeAt: daysAgo(114),
      status: 60,
      serviceId: '31000',
      address: 'Садовая улица, 12',
      coordinates: { lat: 55.7521, lon: 37.6346 },
      repliedIds: ['1002'],
      appointedId: '1002',
    }),
    anOrder({
      id: '512',
      title: 'Репетитор по математике',
      madeAt: daysAgo(315),
      status: 90,
      isPublished: false,
      wasPublished: true,
      isArchived: true,
      serviceId: '40100',
    }),
  ];
}
