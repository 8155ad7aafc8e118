import { type Atom, atom } from 'jotai';
import {
  isNewOrder,
  type MachineryItemInfo,
  type OrderProfileStatus,
  type OrderProfileStatusDescription,
  type RawOrder,
} from '@entities/order';
import type { ListingPriceList, ListingProfileGeoGroup, ProfileBadge } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import type { AtomMap, Store } from './atoms';
import { getListsSelectors } from './lists';
import { getMachineryTotalSelectors, getOrderSelectors, getRepliesTotalSelectors } from './totals';

const { DETAIL, DETAIL_NEW, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;

/** The screen that owns the store. */
export type OrderRoute = {
  routeName: typeof DETAIL | typeof DETAIL_NEW | typeof DETAIL_NO_SHARED_ELEMENT;
  routeKey: string;
  routeParams: { orderId: string; wizardSessionId?: string | null };
};

export type StatusVariant = { statusInfo: OrderProfileStatus } & OrderProfileStatusDescription;
export type ProfileStatus = { default: StatusVariant; withUnverified: StatusVariant };
export type MachineryState = Pick<MachineryItemInfo, 'status' | 'statusChangeTime'>;

type ProfileMain = {
  id: string;
  avatar: string;
  shortName?: string | null;
  abbreviatedName?: string | null;
  gender?: string | null;
  reviewsCount?: number | null;
  averageReviewsRank?: string | null;
  isVrf?: boolean | null;
};
type Online = { status?: string | null; text?: string | null; source: 'chat' | 'other' };
type OrderRelated = {
  isChosenForOrder?: boolean | null;
  isRefusedOrder?: boolean | null;
  /** The specialist has replied. */
  hasZayavkaForOrder: boolean;
};
export type ReplyMain = {
  profileId: string;
  lastMessageId?: string | null;
  /** A date and time. */
  lastMessageTime?: string | null;
  lastMessageText?: string | null;
  lastMessageAuthorId?: string | null;
};
type ReplyChat = { chatId?: string | null; chatProfileId?: string | null };
type Refetch = { refetch: () => Promise<unknown> };

const map = <Value>(): AtomMap<Value> => new Map();
const list = () => atom<readonly string[]>([]);
/** Used for a retry requested while the first attempt is still running. */
const neverSettles: Refetch = { refetch: () => new Promise(() => {}) };

/** Everything known about each specialist, keyed by ID. */
const makeProfiles = () => ({
  /** Keeps the first record. */
  main: map<ProfileMain>(),
  online: map<Online | null>(),
  orderRelated: map<OrderRelated>(),
  orderStatus: new Map<string, Atom<ProfileStatus>>(),
  /** When the specialist was last seen writing, in milliseconds; 0 if they aren't. */
  writing: map<{ writingTime: number }>(),
  viewing: map<{ viewingTime: number }>(),
  banned: map<{ isBanned?: boolean | null }>(),
  pinned: new Map<string, Atom<{ isPinned: boolean }>>(),
  /** Only for specialists the customer has chosen. */
  fullName: map<{ fullName?: string | null }>(),
  prices: map<ListingPriceList>(),
  geoGroup: map<ListingProfileGeoGroup[]>(),
  badges: map<readonly ProfileBadge[]>(),
  trustBadges: map<readonly ProfileBadge[]>(),
});

const makeReplies = () => ({
  main: map<ReplyMain | null>(),
  chat: map<ReplyChat | null>(),
  unreadMessageCount: new Map<string, Atom<{ unreadMessageCount: number }>>(),
});

/** Keyed by chat ID. */
const makeChats = () => ({
  profile: map<{ profileId: string }>(),
  unreadMessageCount: map<{ unreadMessageCount: number }>(),
});

/** How the server distributes the order among specialists. */
const makeMachinery = () => ({
  main: map<MachineryState | null>(),
  /** The server sent the order to the specialist automatically. */
  veer: map<{ hasInvitationFromVeer?: boolean | null }>(),
});

/** Specialists' IDs, in the lists from which the store derives others. */
const makeLists = () => ({
  chosen: list(),
  pinned: list(),
  /** Every specialist the order has reached, except those the customer complained about. */
  allPrigs: list(),
  listing: list(),
  replies: list(),
  viewingAll: list(),
  viewingWithProfile: list(),
  writingAll: list(),
  writingWithProfile: list(),
});

const makeListingTotal = () => ({
  isFetched: atom(false),
  isFetching: atom(false),
  error: atom<unknown>(null),
  refetch: atom(neverSettles),
  /** The specialists on each page, keyed by page number. */
  pages: atom<Readonly<Record<number, string[]>>>({}),
  totalCount: atom(0),
  /** The last requested page. */
  page: atom(1),
  hasNextPage: atom(false),
  hasEnoughElements: atom(false),
});

const makeOrder = ({ routeName, routeParams }: OrderRoute) => ({
  orderId: atom(routeParams.orderId),
  isNew: atom(routeName === DETAIL_NEW),
  wizardSession: atom<{ wizardSessionId?: string | null }>({ wizardSessionId: routeParams.wizardSessionId }),
  main: atom<{
    zId: string | null;
    gityId: string | null;
    pserviceIds: readonly string[];
    initialPserviceId?: string;
  }>({ zId: null, gityId: null, pserviceIds: [] }),
  status: atom<{ status: string | null; statusDescription: string } | null>(null),
  inBoInfo: atom<{ isInBo: boolean; canChangeToBo: boolean } | null>(null),
  /** Specialists will see the new order in a moment, so it isn't hidden. */
  isBeingPublished: atom(isNewOrder(routeParams.orderId)),
  title: atom<string | null | undefined>(undefined),
  isChosenScenario: atom<boolean | null>(null),
  isChangedFromChosenScenarioToPublished: atom<true | null>(null),
  appointedPrepId: atom<string | undefined>(undefined),
  isAppointedPrepBanned: atom(false),
  orderManagementCenter: atom<RawOrder['orderManagementCenter']>(null),
  /** In milliseconds. */
  expectedBoostTime: atom(0),
  boostDisabledForever: atom(false),
  isBoostedRecently: atom(false),
  refetch: atom(neverSettles),
  error: atom<unknown>(null),
  isFetched: atom(false),
});

const makePage = ({ routeName, routeKey, routeParams }: OrderRoute) => ({
  routeKey: atom(routeKey),
  logFetchers: atom([createFetchOrderForLog(routeParams.orderId)]),
  isPrepared: atom(routeName !== DETAIL_NEW),
  isRaiseBottomSheetAnimationFinished: atom(routeName !== DETAIL),
});

/** Adds the order to each log entry of its screen. */
export const createFetchOrderForLog = (orderId: string) => () =>
  Promise.resolve({ velto: { order: { id: orderId } } });

/**
 * Everything an order's screen shows, created once per screen. The syncs in this folder write it. The screen only
 * reads it, apart from reporting the end of its opening animation and requesting the next page of the listing.
 */
export function createOrderData(route: OrderRoute, store: Store) {
  const profiles = makeProfiles();
  const replies = makeReplies();
  const machinery = makeMachinery();
  const order = makeOrder(route);
  const lists = makeLists();
  const page = makePage(route);
  const listingTotal = makeListingTotal();
  const repliesTotal = {
    /** The number of chats in which the specialist has written. */
    countWithMessageFromSpec: atom(0),
    isFetched: atom(false),
    refetch: atom(neverSettles),
    error: atom<unknown>(null),
  };
  const derivedLists = getListsSelectors({ lists, profiles, replies, machinery, page, store });
  const isEverythingFetched = atom(
    (get) => get(order.isFetched) && get(repliesTotal.isFetched) && get(listingTotal.isFetched),
  );
  return {
    profiles,
    replies,
    chats: makeChats(),
    machinery,
    machineryTotal: getMachineryTotalSelectors({ lists: derivedLists }),
    listingTotal,
    repliesTotal: {
      ...repliesTotal,
      ...getRepliesTotalSelectors({
        repliesCountWithMessageFromSpec: repliesTotal.countWithMessageFromSpec,
        repliesUnreadMessages: replies.unreadMessageCount,
        listsReplies: lists.replies,
      }),
    },
    order: {
      ...order,
      ...getOrderSelectors({
        orderStatus: order.status,
        orderInBoInfo: order.inBoInfo,
        orderIsBeingPublished: order.isBeingPublished,
        store,
      }),
    },
    lists: { ...lists, ...derivedLists },
    page: { ...page, isEverythingFetched },
  };
}

export type OrderDataContextValue = ReturnType<typeof createOrderData>;
