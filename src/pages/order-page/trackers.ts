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

type Source = { store: Store; data: OrderDataContextValue; prigsStage: { readonly current: SectionStage } };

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

/** An event with these facts, the `own` fields, and the order's identifiers. */
const createTracker = <Args extends unknown[]>(
  event: string,
  names: readonly Fact[],
  own: (source: Source, ...args: Args) => object = () => ({}),
) =>
  function useTracker(): (...args: Args) => void {
    const store = useStore();
    const data = useOrderDataContext();
    const prigsStage = useRefOrderScreenContext(({ stage }) => stage.state.prigs.stage);
    return useCallback(
      (...args) => {
        const source = { store, data, prigsStage };
        registerEvent(event, {
          ...factsOf(source, names),
          ...own(source, ...args),
          ...seamlessOrderBase(source),
        });
      },
      [store, data, prigsStage],
    );
  };

const ofSpecialist = (_source: Source, prep_id: string) => ({ prep_id });
const withTitle = (_source: Source, machinery_status: string) => ({ machinery_status });
const fromPlace = (_source: Source, { fromSection }: { fromSection: string }) => ({
  from_section: fromSection,
});

const chats = ['chatlist_chats_count', 'chatlist_unread_count', 'views_count', 'has_veer'] as const;
export const useTrackChatListShown = createTracker('order_chatlist_shown', ['preps_count', ...chats]);
export const useTrackChatShown = createTracker('order_chat_shown', ['preps_count', ...chats], ofSpecialist);
export const useTrackPrepIsTyping = createTracker(
  'order_prep_is_typing_shown',
  ['preps_count'],
  ofSpecialist,
);
export const useTrackZayavkaMinimizedClicked = createTracker(
  'order_zayavka_minimized_clicked',
  ['preps_count', 'zayavka_cnt', 'has_veer', 'views_count'],
  withTitle,
);

export const useTrackListingMinimizedClicked = createTracker(
  'order_listing_minimized_clicked',
  ['listing_preps_count', 'zayavka_cnt', 'has_veer', 'views_count'],
  withTitle,
);
export const useTrackMachineryStatusShown = createTracker(
  'machinery_status_shown',
  ['has_veer', 'preps_count', 'listing_preps_count'],
  withTitle,
);
export const useTrackListingPrepClicked = createTracker(
  'order_listing_prep_clicked',
  ['listing_preps_count'],
  ({ store, data: { profiles, machineryTotal } }, prep_id: string) => ({
    // Here, this means whether the server itself has found enough specialists, even if they aren't shown.
    has_veer: store.get(machineryTotal.hasEnoughVeerPrigs),
    prep_machinery_status: getMapAtomNullable(store, profiles.orderStatus, prep_id)?.default.text,
    prep_id,
  }),
);

const listing = ['listing_sorting', 'listing_preps_count', 'listing_page_number', 'listing_type'] as const;
export const useTrackPageListingShown = createTracker(
  'page_listing_shown',
  listing,
  (_source, from_section: string) => ({ from_section }),
);
export const useTrackListingPrepCardSeen = createTracker(
  'listing_prep_card_seen',
  listing,
  ({ store, data: { lists, profiles } }, prep_id: string) => {
    const main = getMapAtomNullable(store, profiles.main, prep_id);
    return {
      prep_has_gallery_on_listing: false,
      listing_prep_position: store.get(lists.listing).indexOf(prep_id) + 1,
      prep_id,
      prep_has_photo: Boolean(main?.avatar),
      prep_online_status: getMapAtomNullable(store, profiles.online, prep_id)?.text,
      prep_reviews_count: main?.reviewsCount,
      prep_badges: getBadgesList({
        badges: getMapAtomNullable(store, profiles.badges, prep_id),
        trustBadges: getMapAtomNullable(store, profiles.trustBadges, prep_id),
      }),
    };
  },
);

const menu = [
  'has_veer',
  'views_count',
  'chatlist_chats_count',
  'chatlist_unread_count',
  'zayavka_cnt',
] as const;
export const useTrackOrderMenuShown = createTracker('order_menu_shown', menu);
export const useTrackOrderCancelClicked = createTracker('order_cancel_clicked', menu, fromPlace);
export const useTrackOrderVisibleInBoTurnedOff = createTracker(
  'order_visible_in_bo_turned_off',
  menu,
  fromPlace,
);
export const useTrackOrderVisibleInBoTurnedOn = createTracker(
  'order_visible_in_bo_turned_on',
  menu,
  fromPlace,
);

const noAdvice = 'no_advice';

/** For the management centre, which has a separate event for everything that happens there. */
export function useTrackOrderManagementCenter(): (event: string, own?: object) => void {
  const store = useStore();
  const data = useOrderDataContext();
  const prigsStage = useRefOrderScreenContext(({ stage }) => stage.state.prigs.stage);
  return useCallback(
    (event, own) => {
      const source = { store, data, prigsStage };
      const advice = store.get(data.order.orderManagementCenter);
      registerEvent(event, {
        ...factsOf(source, [...chats, 'zayavka_cnt']),
        order_advice_type: advice?.adviceType?.toLowerCase() || noAdvice,
        order_advice_reason: advice?.adviceReason?.toLowerCase() || noAdvice,
        order_advice_id: advice?.adviceId ?? noAdvice,
        ...own,
        ...seamlessOrderBase(source),
      });
    },
    [store, data, prigsStage],
  );
}
