import type { AnalyticsFetcher } from '@core/analytics';
import { getBadgesList } from './badges';
import { fullProfileVariables, type ProfileRequest } from './profileQuery';
import { useGetProfileQuery } from './useFullProfile';

/** The specialist's position in the list where the customer found them. */
export type ListingAnalyticsInfo = {
  listingType: 'listing_pre_order' | 'listing_main';
  /** Counts from 1. */
  prepPosition: number;
  prepsCount: number;
  sorting?: string;
};

/** The same for specialists to whom the server sends an order automatically. */
export type VeerAnalyticsInfo = { prepsCount: number; pageNumber: number; prepPosition: number };

export const getListingVeerAnalyticsData = (
  veerAnalyticsInfo?: VeerAnalyticsInfo,
  listingAnalyticsInfo?: ListingAnalyticsInfo,
) => ({
  ...(listingAnalyticsInfo && {
    listing_type: listingAnalyticsInfo.listingType,
    listing_prep_position: listingAnalyticsInfo.prepPosition,
    listing_preps_count: listingAnalyticsInfo.prepsCount,
    ...(listingAnalyticsInfo.sorting && { listing_sorting: listingAnalyticsInfo.sorting }),
  }),
  ...(veerAnalyticsInfo && {
    veer_preps_count: veerAnalyticsInfo.prepsCount,
    veer_page_number: veerAnalyticsInfo.pageNumber,
    veer_prep_position: veerAnalyticsInfo.prepPosition,
  }),
});

type Meeting = { veerAnalyticsInfo?: VeerAnalyticsInfo; listingAnalyticsInfo?: ListingAnalyticsInfo };

/**
 * The specialist's fields that are added to an event. If the profile can't be loaded, the event is sent without
 * them.
 */
export const profileAnalyticsFetcher =
  ({ veerAnalyticsInfo, listingAnalyticsInfo, ...request }: ProfileRequest & Meeting): AnalyticsFetcher =>
  async ({ queryClient }) => {
    if (!queryClient) throw new Error('No fetcher context');
    const variables = fullProfileVariables(request);
    const answer = await queryClient
      .fetchQuery({
        queryKey: useGetProfileQuery.getKey(variables),
        queryFn: useGetProfileQuery.fetcher(variables),
        staleTime: 'static',
      })
      .catch(() => undefined); // the cache reports its failures itself
    const profile = answer?.vxf?.profile;
    if (!profile) return {};
    return {
      prep_id: request.profileId,
      prep_has_photo: Boolean(profile.photoFiles?.totalCount),
      prep_online_status: profile.onlineStatus?.text ?? '',
      prep_badges: getBadgesList(profile),
      prep_reviews_count: profile.reviewsCount,
      ...getListingVeerAnalyticsData(veerAnalyticsInfo, listingAnalyticsInfo),
    };
  };
