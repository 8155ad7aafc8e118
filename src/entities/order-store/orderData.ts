import { type Atom, atom } from 'jotai';
import type {
  MachineryItemInfo,
  OrderProfileStatus,
  OrderProfileStatusDescription,
  RawOrder,
} from '@entities/order';
import type { ListingPriceList, ListingProfileGeoGroup, ProfileBadge } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import type { AtomMap, Store } from './atoms';
import { getListsSelectors } from './lists';
import { getMachineryTotalSelectors, getOrderSelectors, getRepliesTotalSelectors } from './totals';

const { DETAIL, DETAIL_NEW, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;

/** The screen that the store belongs to. */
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
  /** A date with its time. */
  lastMessageTime?: string | null;
  lastMessageText?: string | null;
  lastMessageAuthorId?: string | null;
};
type ReplyChat = { chatId?: string | null; chatProfileId?: string | null };
type Refetch = { refetch: () => Promise<unknown> };

const map = <Value>(): AtomMap<Value> => new Map();
const list = () => atom<readonly string[]>([]);
/** A new try asked for before the first one is over. */
const neverSettles: Refetch = { refetch: () => new Promise(() => {}) };

/** All that is known of each specialist, by their ids. */
const makeProfiles = () => ({
  /** The first record stays. */
  main: map<ProfileMain>(),
  online: map<Online | null>(),
  orderRelated: map<OrderRelated>(),
  orderStatus: new Map<string, Atom<ProfileStatus>>(),
  /** When the specialist was last seen to write, in milliseconds; 0 when not writing. */
  writing: map<{ writingTime: number }>(),
  viewing: map<{ viewingTime: number }>(),
  banned: map<{ isBanned?: boolean | null }>(),
  pinned: new Map<string, Atom<{ isPinned: boolean }>>(),
  /** Only of those whom the customer chose. */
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

/** By chat ids. */
const makeChats = () => ({
  profile: map<{ profileId: string }>(),
  unreadMessageCount: map<{ unreadMessageCount: number }>(),
});

/** How the server spreads the order among specialists. */
const makeMachinery = () => ({
  main: map<MachineryState | null>(),
  /** The specialist got the order from the server itself. */
  veer: map<{ hasInvitationFromVeer?: boolean | null }>(),
});

/** Ids of specialists, written as lists come. The store derives further ones from them. */
const makeLists = () => ({
  chosen: list(),
  pinned: list(),
  /** Everybody whom the order has reached, but for those whom the customer complained about. */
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
  /** The specialists of each page, by its number. */
  pages: atom<Readonly<Record<number, string[]>>>({}),
  totalCount: atom(0),
  /** The last page that was asked for. */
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
  title: atom<string | null | undefined>(undefined),
  isChosenScenario: atom<boolean | null>(null),
  isChangedFromChosenScenarioToPublished: atom<true | null>(null),
  appointedPrepId: atom<string | undefined>(undefined),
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

/** Tells each log entry of an order's screen which order it is about. */
export const createFetchOrderForLog = (orderId: string) => () =>
  Promise.resolve({ velto: { order: { id: orderId } } });

/**
 * Everything that one order's screen shows, made once for each screen. The syncs beside this file write it; the screen
 * only reads, but for the end of its own opening and the next page of the listing.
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
    /** Chats in which the specialist has written. */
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
    machineryTotal: getMachineryTotalSelectors({ veerPrigs: derivedLists.veerPrigs }),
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
      ...getOrderSelectors({ orderStatus: order.status, orderInBoInfo: order.inBoInfo, store }),
    },
    lists: { ...lists, ...derivedLists },
    page: { ...page, isEverythingFetched },
  };
}

export type OrderDataContextValue = ReturnType<typeof createOrderData>;
