// Analytics events for a listing of specialists.
import { useState } from 'react';
import { registerEvent } from '@core/analytics';
import type { ListedProfile, ListingAnalyticsInfo } from '@entities/profile';

const SORTING = 'SEAMLESS';
export const LISTING_TYPE = 'listing_pre_order';

type Listed = { projectId: string; cityId: string | undefined; serviceId: string };
type SeamlessOrderBase = ReturnType<typeof seamlessOrderBase>;

export const seamlessOrderBase = ({ projectId, cityId, serviceId }: Listed) => ({
  seamless_z_id: projectId,
  seamless_gity_id: cityId,
  seamless_start_pservice_id: Number(serviceId),
});

/** Describes the listing in which the customer found a specialist. */
export const analyticsInfoOf = (
  prepsCount: number | undefined,
  prepPosition: number,
): ListingAnalyticsInfo => ({
  sorting: SORTING,
  listingType: LISTING_TYPE,
  prepsCount: prepsCount ?? 0,
  prepPosition,
});
type Place = Pick<ListedProfile, 'listingPrepPosition' | 'page'>;
type Specialist = {
  profileId: string;
  hasPhoto: boolean;
  onlineStatus: string | null;
  badges: string[];
  reviewsCount: number | null;
};

/** The event data for a card in the listing. */
export type ListingPrepCardAnalytics = ReturnType<typeof cardAnalytics>;

export const cardAnalytics = (
  order: SeamlessOrderBase,
  totalCount: number | undefined,
  { page, listingPrepPosition, ...specialist }: Place & Specialist,
) => ({
  seamlessOrderBase: order,
  seamlessListingFrontBase: {
    listing_sorting: SORTING,
    listing_preps_count: totalCount ?? 0,
    listing_page_number: page,
  },
  seamlessPrepOnListingBase: {
    listing_prep_position: listingPrepPosition,
    prep_has_gallery_on_listing: false,
  },
  profileId: specialist.profileId,
  prepFrontBase: {
    prep_id: specialist.profileId,
    prep_has_photo: specialist.hasPhoto,
    prep_online_status: specialist.onlineStatus,
    prep_badges: specialist.badges,
    prep_reviews_count: specialist.reviewsCount,
  },
});

type Searched<Payload> = Payload & { searchSessionId: string };
type PageShown = { fromSection: string; order: SeamlessOrderBase; totalCount: number };

const pageListingShown = ({ fromSection, order, totalCount, searchSessionId }: Searched<PageShown>): void =>
  registerEvent('page_listing_shown', {
    from_section: fromSection,
    ...order,
    listing_sorting: SORTING,
    listing_preps_count: totalCount,
    listing_page_number: 1,
    filter_set: JSON.stringify({ sort: SORTING, p: 1, pservice: order.seamless_start_pservice_id }),
    listing_search_session_id: searchSessionId,
    listing_type: LISTING_TYPE,
  });

const cardEvent =
  (name: string) =>
  ({ searchSessionId, ...card }: Searched<ListingPrepCardAnalytics>): void =>
    registerEvent(name, {
      ...card.seamlessOrderBase,
      ...card.seamlessListingFrontBase,
      ...card.seamlessPrepOnListingBase,
      ...card.prepFrontBase,
      listing_search_session_id: searchSessionId,
      listing_type: LISTING_TYPE,
    });
const listingPrepCardSeen = cardEvent('listing_prep_card_seen');
const listingPrepCardClicked = cardEvent('listing_prep_card_clicked');

/** Each specialist is only reported as seen once per load. */
function makeTrackers() {
  const seen = new Set<string>();
  return {
    trackPageListingShown(payload: Searched<PageShown>): void {
      seen.clear();
      pageListingShown(payload);
    },
    trackListingPrepCardShown(payload: Searched<ListingPrepCardAnalytics>): void {
      if (seen.has(payload.profileId)) return;
      seen.add(payload.profileId);
      listingPrepCardSeen(payload);
    },
    trackListingPrepCardClicked: listingPrepCardClicked,
  };
}
export const useListingScreenAnalytics = () => useState(makeTrackers)[0];
