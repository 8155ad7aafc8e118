import { createHash } from 'node:crypto';
import { dayOf, times } from '../dates';
import type { Specialist } from '../profile/specialists';
import { findSuitable } from '../profile/suitable';

/** Records that the order was sent to a specialist, and whether they have viewed it. */
export type Invitation = {
  profileId: string;
  sentAt: number;
  viewedAt: number | null;
  /** The specialist was chosen by the server, not the customer. */
  isByServer: boolean;
};

/** Times are in milliseconds, and specialists are identified by ID. */
export type Order = {
  id: string;
  customerId: string;
  title: string;
  madeAt: number;
  /**
   * Up to 15 the order is open, from 20 to 60 it has a specialist (40: can be reviewed, 60: reviewed), and from 90
   * it is cancelled.
   */
  status: number;
  isPublished: boolean;
  wasPublished: boolean;
  /** The server refuses to cancel it, although it offers to. */
  keepsOpen: boolean;
  /** Chooses and reviews a specialist without the customer. */
  runsItself: boolean;
  /** The customer has removed it from the main screen. */
  isArchived: boolean;
  /** When the current boost started. Null if there is none. */
  boostedAt: number | null;
  /** How long a boost lasts before the order can be boosted again. Null means forever. */
  boostTime: number | null;
  serviceId: string;
  cityId: string;
  /** Null if the customer and the specialist don't need to meet. */
  address: string | null;
  /** Null if the address's position on the map is unknown. */
  coordinates: { lat: number; lon: number } | null;
  /** When the job should start. */
  startsAt: number;
  /** Whether the customer has given a time as well as a date. */
  hasHour: boolean;
  /** Limits the number of suitable specialists. */
  suitableCount: number | null;
  invitations: Invitation[];
  /** Specialists who have written to the customer about it. */
  repliedIds: string[];
  /** Specialists to whom the customer has offered it. */
  chosenIds: string[];
  refusedIds: string[];
  appointedId: string | null;
  /** The questionnaire session that the order was created with. */
  sessionId: string;
  /** Anyone with a link that contains this can open the review form. */
  hash: string;
};

/** Invitations from the server, which these specialists have viewed one after another. */
const viewedBy = (ids: string[], madeAt: number): Invitation[] =>
  ids.map((profileId, index) => ({
    profileId,
    sentAt: madeAt,
    viewedAt: madeAt + (index + 1) * times.minute,
    isByServer: true,
  }));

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
    invitations: viewedBy(fields?.repliedIds ?? [], madeAt),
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
/** The order has just been made, and hasn't reached any specialist yet. */
export const isBeingPublished = ({ invitations, wasPublished }: Order) =>
  !wasPublished && invitations.length === 0;
/** An order that a specialist is working on can't be archived. */
export const canBeArchived = ({ status }: Order) => status < 20 || status >= 40;

/** How many milliseconds are left before the order can be boosted again. */
export function boostEndsIn({ boostedAt, boostTime }: Order, now: number): number {
  if (boostedAt === null) return 0;
  return boostTime === null ? Infinity : Math.max(0, boostedAt + boostTime - now);
}

/** Specialists who have replied must have viewed it. */
export const viewsOf = ({ invitations, repliedIds }: Order) =>
  new Set([
    ...invitations.filter(({ viewedAt }) => viewedAt !== null).map(({ profileId }) => profileId),
    ...repliedIds,
  ]).size;

/** Specialists to whom the customer has offered the order, and the one who got it. */
export const chosenFor = (order: Order | undefined): string[] =>
  order ? [...new Set([...order.chosenIds, ...(order.appointedId ? [order.appointedId] : [])])] : [];

/** The link for reviewing the chosen specialist. */
export const reviewLinkOf = ({ id, appointedId, hash }: Order) =>
  appointedId && `/profile/${appointedId}/reviews/add/?o=${id}&hsh=${hash}`;

/** Specialists who can do the job, best first. */
export const suitableFor = (
  { cityId, serviceId, suitableCount }: Order,
  specialists: Specialist[],
): Specialist[] =>
  findSuitable(specialists, { cityId, serviceIds: [serviceId], isPerson: true }).slice(
    0,
    suitableCount ?? undefined,
  );

/** An order viewed by this many specialists, starting with those who have replied. */
export function seen(order: Order, count: number, specialists: Specialist[]): Order {
  const others = suitableFor(order, specialists).map(({ id }) => id);
  const ids = new Set([...order.repliedIds, ...others]);
  return { ...order, invitations: viewedBy([...ids].slice(0, count), order.madeAt) };
}

/** One open order, one to review and one reviewed, and a cancelled one in the archive. */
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
