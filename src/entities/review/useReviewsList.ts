import { keepPreviousData } from '@tanstack/react-query';
import { usePersistCallback, useSelectFields } from '@core/hooks';
import {
  type GetProfileReviewsQuery,
  type GetProfileReviewsQueryVariables,
  useInfiniteGetProfileReviewsQuery,
} from './api/GetProfileReviews.generated';
import {
  DEFAULT_SORTING,
  REVIEWS_COUNT,
  type ReviewNode,
  selectFirstReviews,
  selectReviewsList,
} from './reviewsList';

const HOUR = 60 * 60 * 1000;

type WantedReviews = {
  profileId: string;
  sorting?: { by: string; order: string };
  /** Service IDs to filter by. If empty, all reviews are shown. */
  selectedServices?: string[];
  excludeServicesFilter?: string[];
  /** The questionnaire's session, if the specialist was opened from one. */
  wizardSessionId?: string;
  geoCityId?: string;
};

type ReviewsListOptions = WantedReviews & {
  /** Called with the number of the requested page, counting from 1, even if it doesn't exist. */
  onLoadMoreReviews?: (page: number) => void;
  enabled?: boolean;
};

export type ReviewsListResult = {
  /** Reviews from all loaded pages. Undefined until there is one. */
  reviews?: ReviewNode[];
  totalCount?: number | null;
  /** The number of reviews that match the filter. */
  filteredCount?: number | null;
  /** How often each mark was given. Empty until the first reviews have loaded. */
  histogram: { value: string | null; count: number | null }[];
  hasNextPage?: boolean;
  isLoading: boolean;
  /** These reviews are still from the previous sorting or filter. */
  isPreviousData: boolean;
  fetchMoreReviews: () => void;
};

const FIELDS = [
  'reviews',
  'totalCount',
  'filteredCount',
  'histogram',
  'hasNextPage',
  'isLoading',
  'isPreviousData',
  'fetchMoreReviews',
] as const;
const NONE: never[] = [];
const BY_DEFAULT = { by: DEFAULT_SORTING.sortBy, order: DEFAULT_SORTING.sortOrder };

const toVariables = ({
  profileId,
  sorting = BY_DEFAULT,
  selectedServices = [],
  excludeServicesFilter = [],
  wizardSessionId,
  geoCityId = '',
}: WantedReviews): GetProfileReviewsQueryVariables => ({
  profileId,
  sortReviews: sorting,
  reviewCount: REVIEWS_COUNT,
  filterReviews: { type: 'BY_SERVICE', servicesFilter: selectedServices, excludeServicesFilter },
  pageType: sorting.by === DEFAULT_SORTING.sortBy ? 'order.seamless' : 'profile.index',
  geoCityId,
  wizardSessionId,
});

const OPTIONS = {
  // There is always a next parameter: the server's `hasNextPage` decides whether there is another page.
  getNextPageParam: ({ vxf }: GetProfileReviewsQuery) => ({
    reviewsCursor: vxf?.profile?.reviews?.pageInfo?.cursor,
  }),
  staleTime: HOUR,
  placeholderData: keepPreviousData,
  // Otherwise a failed request would stay, since the profile below the list of all reviews keeps using the query.
  retryOnMount: true,
};

/** The first page with the default sorting. Components that use this don't render again when more pages load. */
export const useFirstReviews = (
  wanted: Pick<WantedReviews, 'profileId' | 'wizardSessionId' | 'geoCityId'>,
): ReviewNode[] | undefined =>
  useInfiniteGetProfileReviewsQuery(toVariables(wanted), { ...OPTIONS, select: selectFirstReviews }).data;

/** A specialist's reviews, page by page. */
export function useReviewsList({
  onLoadMoreReviews,
  enabled = true,
  ...wanted
}: ReviewsListOptions): ReviewsListResult {
  const query = useInfiniteGetProfileReviewsQuery(toVariables(wanted), {
    ...OPTIONS,
    select: selectReviewsList,
    enabled,
  });

  const { data, isLoading, isPlaceholderData, isFetchingNextPage } = query;
  const hasNextPage = enabled ? data?.hasNextPage : false;
  const fetchMoreReviews = usePersistCallback(() => {
    // Lists report reaching their end more than once, and a second request would cancel the first.
    if (hasNextPage && !isFetchingNextPage) void query.fetchNextPage();
    onLoadMoreReviews?.(Math.ceil((data?.reviews.length ?? 0) / REVIEWS_COUNT) + 1);
  });

  return useSelectFields<ReviewsListResult, keyof ReviewsListResult>(
    {
      reviews: enabled ? data?.reviews : NONE,
      totalCount: enabled ? data?.totalCount : 0,
      filteredCount: data?.filteredCount,
      histogram: data?.histogram ?? NONE,
      hasNextPage,
      isLoading,
      isPreviousData: isPlaceholderData,
      fetchMoreReviews,
    },
    FIELDS,
  );
}
