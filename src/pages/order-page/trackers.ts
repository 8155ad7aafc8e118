// Analytics events for an order's screen. Each includes the order's current state.
import { useStore } from 'jotai';
import { useCallback } from 'react';
import { registerEvent } from '@core/analytics';
import { getBadgesList } from '@entities/profile';
import { useRefOrderScreenContext } from './stage/orderScreenContext';
import type { SectionStage } from './stage/stage';
import { getMapAtomNullable, type Store } from './store/atoms';
import { useOrderDataContext } from './store/context';
import type { OrderDataContextValue } from './store/orderData';

/** Sends one event. */
const createSender =
  (event: string) =>
  (payload: object): void =>
    registerEvent(event, payload);

export const trackChatListShown = createSender('order_chatlist_shown');
export const trackChatShown = createSender('order_chat_shown');
export const trackPrepIsTypingShown = createSender('order_prep_is_typing_shown');
export const trackZayavkaMinimizedClicked = createSender('order_zayavka_minimized_clicked');
export const trackListingMinimizedClicked = createSender('order_listing_minimized_clicked');
export const trackMachineryStatusShown = createSender('machinery_status_shown');
export const trackVeerPrepClicked = createSender('order_veer_prep_clicked');
export const trackListingPrepClicked = createSender('order_listing_prep_clicked');
export const trackListingPageShown = createSender('page_listing_shown');
export const trackListingPrepCardSeen = createSender('listing_prep_card_seen');
export const trackListingPrepCardClicked = createSender('listing_prep_card_clicked');
export const trackOrderMenuShown = createSender('order_menu_shown');
export const trackOrderCancelClicked = createSender('order_cancel_clicked');
export const trackOrderVisibleInBoTurnedOff = createSender('order_visible_in_bo_turned_off');
export const trackOrderVisibleInBoTurnedOn = createSender('order_visible_in_bo_turned_on');
/** The management centre has a separate event for everything that happens there. */
export const trackOrderManagementCenter = (event: string, payload: object): void =>
  registerEvent(event, payload);

type Source = { store: Store; data: OrderDataContextValue; prigsStage: { readonly current: SectionStage } };

/** Creates a hook. The function it returns uses the order's state at the time of each call. */
const createReader = <Args extends unknown[], Result>(read: (source: Source, ...args: Args) => Result) =>
  function useReader(): (...args: Args) => Result {
    const store = useStore();
    const data = useOrderDataContext();
    const prigsStage = useRefOrderScreenContext(({ stage }) => stage.state.prigs.stage);
    return useCallback((...args) => read({ store, data, prigsStage }, ...args), [store, data, prigsStage]);
  };

/** Event fields, and how to compute them. */
const facts = {
  preps_count: ({ store, data }: Source) => store.get(data.lists.sortedAndSlicedListing).length,
  listing_preps_count: ({ store, data }: Source) => store.get(data.listingTotal.totalCount),
  listing_page_number: ({ store, data }: Source) => store.get(data.listingTotal.page),
  listing_sorting: () => 'SEAMLESS',
  listing_type: () => 'listing_main',
  chatlist_chats_count: ({ store, data }: Source) => store.get(data.lists.replies).length,
  chatlist_unread_count: ({ store, data }: Source) => store.get(data.repliesTotal.unreadMessageCount),
  views_count: ({ store, data }: Source) => store.get(data.lists.viewedPrigs).length,
  zayavka_cnt: ({ store, data }: Source) => store.get(data.repliesTotal.countWithMessageFromSpec),
  has_veer: ({ prigsStage }: Source) => prigsStage.current !== 'hide',
};
type Fact = keyof typeof facts;

const factsOf = (source: Source, names: readonly Fact[]) =>
  Object.fromEntries(names.map((name) => [name, facts[name](source)]));

function seamlessOrderBase({ store, data: { order } }: Source) {
  const { zId, gityId, initialPserviceId } = store.get(order.main);
  return {
    order_id: store.get(order.orderId),
    seamless_z_id: zId,
    seamless_gity_id: gityId,
    seamless_start_pservice_id: initialPserviceId,
  };
}

/** Whether the server itself has found enough specialists, even if they aren't shown. */
const hasVeer = ({ store, data }: Source) => ({
  has_veer: store.get(data.machineryTotal.hasEnoughVeerPrigs),
});

const prepMachineryStatus = ({ store, data: { profiles } }: Source, prepId: string) => ({
  prep_machinery_status: getMapAtomNullable(store, profiles.orderStatus, prepId)?.default.text,
});

const prepOnListing = ({ store, data: { lists } }: Source, prepId: string) => ({
  prep_has_gallery_on_listing: false,
  listing_prep_position: store.get(lists.listing).indexOf(prepId) + 1,
});

function prepFrontBase({ store, data: { profiles } }: Source, prepId: string) {
  const main = getMapAtomNullable(store, profiles.main, prepId);
  return {
    prep_id: prepId,
    prep_has_photo: Boolean(main?.avatar),
    prep_online_status: getMapAtomNullable(store, profiles.online, prepId)?.text,
    prep_reviews_count: main?.reviewsCount,
    prep_badges: getBadgesList({
      badges: getMapAtomNullable(store, profiles.badges, prepId),
      trustBadges: getMapAtomNullable(store, profiles.trustBadges, prepId),
    }),
  };
}

const listingFront = ['listing_sorting', 'listing_preps_count', 'listing_page_number'] as const;

export const useSeamlessOrderBaseGetter = createReader(seamlessOrderBase);
/** Adds the order's identifiers to an event's other fields. */
export function useWithOrderInfo() {
  const getOrderBase = useSeamlessOrderBaseGetter();
  return useCallback(
    <Payload extends object>(payload: Payload) => ({ ...payload, ...getOrderBase() }),
    [getOrderBase],
  );
}
export const useSeamlessListingFrontBaseGetter = createReader((source) => factsOf(source, listingFront));
export const useListingTypeGetter = createReader((source) => factsOf(source, ['listing_type']));
export const useListingPrepsCountGetter = createReader((source) => factsOf(source, ['listing_preps_count']));
export const useHasVeerGetter = createReader(hasVeer);
export const useSeamlessPrepOnListingBase = createReader(prepOnListing);
export const usePrepFrontBaseGetter = createReader(prepFrontBase);
export const usePrepMachineryStatusGetter = createReader(prepMachineryStatus);
export const useListingFrontBaseGetter = createReader((source, prepId: string) => ({
  ...factsOf(source, listingFront),
  ...prepOnListing(source, prepId),
}));

/** An event with these facts, the `own` fields, and the order's identifiers. */
const createTracker = <Args extends unknown[]>(
  send: (payload: object) => void,
  names: readonly Fact[],
  own: (source: Source, ...args: Args) => object = () => ({}),
) =>
  createReader((source, ...args: Args) =>
    send({ ...factsOf(source, names), ...own(source, ...args), ...seamlessOrderBase(source) }),
  );

const ofSpecialist = (_source: Source, prep_id: string) => ({ prep_id });
const withTitle = (_source: Source, machinery_status: string) => ({ machinery_status });
const fromPlace = (_source: Source, { fromSection }: { fromSection: string }) => ({
  from_section: fromSection,
});

const chats = ['chatlist_chats_count', 'chatlist_unread_count', 'views_count', 'has_veer'] as const;
export const useTrackChatListShown = createTracker(trackChatListShown, ['preps_count', ...chats]);
export const useTrackChatShown = createTracker(trackChatShown, ['preps_count', ...chats], ofSpecialist);
export const useTrackPrepIsTyping = createTracker(trackPrepIsTypingShown, ['preps_count'], ofSpecialist);
export const useTrackZayavkaMinimizedClicked = createTracker(
  trackZayavkaMinimizedClicked,
  ['preps_count', 'zayavka_cnt', 'has_veer', 'views_count'],
  withTitle,
);

export const useTrackListingMinimizedClicked = createTracker(
  trackListingMinimizedClicked,
  ['listing_preps_count', 'zayavka_cnt', 'has_veer', 'views_count'],
  withTitle,
);
export const useTrackMachineryStatusShown = createTracker(
  trackMachineryStatusShown,
  ['has_veer', 'preps_count', 'listing_preps_count'],
  withTitle,
);
export const useTrackVeerPrepClicked = createTracker(
  trackVeerPrepClicked,
  ['has_veer', 'preps_count'],
  (_source, { profileId, status }: { profileId: string; status: string }) => ({
    prep_id: profileId,
    prep_machinery_status: status,
  }),
);
export const useTrackListingPrepClicked = createTracker(
  trackListingPrepClicked,
  ['listing_preps_count'],
  (source, prep_id: string) => ({ ...hasVeer(source), ...prepMachineryStatus(source, prep_id), prep_id }),
);

const listing = [...listingFront, 'listing_type'] as const;
const listedSpecialist = (source: Source, prepId: string) => ({
  ...prepOnListing(source, prepId),
  ...prepFrontBase(source, prepId),
});
export const useTrackPageListingShown = createTracker(
  trackListingPageShown,
  listing,
  (_source, from_section: string) => ({ from_section }),
);
export const useTrackListingPrepCardSeen = createTracker(trackListingPrepCardSeen, listing, listedSpecialist);
export const useTrackListingPrepCardClicked = createTracker(
  trackListingPrepCardClicked,
  listing,
  listedSpecialist,
);

const menu = [
  'has_veer',
  'views_count',
  'chatlist_chats_count',
  'chatlist_unread_count',
  'zayavka_cnt',
] as const;
export const useTrackOrderMenuShown = createTracker(trackOrderMenuShown, menu);
export const useTrackOrderCancelClicked = createTracker(trackOrderCancelClicked, menu, fromPlace);
export const useTrackOrderVisibleInBoTurnedOff = createTracker(
  trackOrderVisibleInBoTurnedOff,
  menu,
  fromPlace,
);
export const useTrackOrderVisibleInBoTurnedOn = createTracker(trackOrderVisibleInBoTurnedOn, menu, fromPlace);

const noAdvice = 'no_advice';

/** An event of the management centre, with the server's current advice. */
export const useTrackOrderManagementCenter = createReader((source, event: string, own?: object) => {
  const advice = source.store.get(source.data.order.orderManagementCenter);
  trackOrderManagementCenter(event, {
    ...factsOf(source, [...chats, 'zayavka_cnt']),
    order_advice_type: advice?.adviceType?.toLowerCase() || noAdvice,
    order_advice_reason: advice?.adviceReason?.toLowerCase() || noAdvice,
    order_advice_id: advice?.adviceId ?? noAdvice,
    ...own,
    ...seamlessOrderBase(source),
  });
});
