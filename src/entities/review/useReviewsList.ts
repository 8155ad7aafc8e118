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
  /** Ids of services. Without any, the reviews of all services are shown. */
  selectedServices?: string[];
  excludeServicesFilter?: string[];
  /** The session of the questionnaire, if the specialist was opened from one. */
  wizardSessionId?: string;
  geoCityId?: string;
};

type ReviewsListOptions = WantedReviews & {
  /** Called with the number of the wanted page, from 1, even if there is none. */
  onLoadMoreReviews?: (page: number) => void;
  enabled?: boolean;
};

export type ReviewsListResult = {
  /** Of all loaded pages. Absent until there is one. */
  reviews?: ReviewNode[];
  totalCount?: number | null;
  /** How many match the filter. */
  filteredCount?: number | null;
  histogram: { value: string | null; count: number | null }[];
  hasNextPage?: boolean;
  isLoading: boolean;
  /** These are still the reviews of another sorting or filter. */
  isPreviousData: boolean;
  fetchMoreReviews: () => void;
  /** A page could not be loaded, or is being loaded again after that. */
  failure?: 'failed' | 'retrying';
  /** Loads that page again. */
  retry: () => void;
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
  'failure',
  'retry',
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
  // There is always a parameter: whether there is another page is up to the server's `hasNextPage`.
  getNextPageParam: ({ vxf }: GetProfileReviewsQuery) => ({
    reviewsCursor: vxf?.profile?.reviews?.pageInfo?.cursor,
  }),
  staleTime: HOUR,
  placeholderData: keepPreviousData,
  // The profile below the list of all reviews holds on to a load that has failed.
  retryOnMount: true,
};

/** Those of the first page, by the default sorting. Whoever shows them is not drawn again for each further page. */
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

  const { data, isLoading, isPlaceholderData, isFetchingNextPage, isFetchNextPageError } = query;
  const hasNextPage = enabled ? data?.hasNextPage : false;
  const fetchMoreReviews = usePersistCallback(() => {
    // Lists report their end more than once, and a second request would cancel the first.
    if (hasNextPage && !isFetchingNextPage) void query.fetchNextPage();
    onLoadMoreReviews?.(Math.ceil((data?.reviews.length ?? 0) / REVIEWS_COUNT) + 1);
  });
  const isFirstPageAwaited = isLoading || isPlaceholderData;
  const hasFailed =
    isFetchNextPageError || query.isLoadingError || (isFirstPageAwaited && query.errorUpdateCount > 0);
  const isRetrying = isFirstPageAwaited || isFetchingNextPage;
  const retry = usePersistCallback(
    () => void (isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
  );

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
      failure: hasFailed ? (isRetrying ? 'retrying' : 'failed') : undefined,
      retry,
    },
    FIELDS,
  );
}
