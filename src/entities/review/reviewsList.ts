import type { InfiniteData } from '@tanstack/react-query';
import type { GetProfileReviewsQuery } from './api/GetProfileReviews.generated';

/** Reviews a page. */
export const REVIEWS_COUNT = 20;

/** A way to sort reviews: by "SERVICE", "DATE" or "MARK", "DESC" or "ASC". */
export type ReviewsSorting = { sortBy: string; sortOrder: string; label?: string };

export const DEFAULT_SORTING: ReviewsSorting = { sortBy: 'SERVICE', sortOrder: 'DESC' };
export const SORTING_NEW: ReviewsSorting = { sortBy: 'DATE', sortOrder: 'DESC' };

type Page = NonNullable<NonNullable<NonNullable<GetProfileReviewsQuery['vxf']>['profile']>['reviews']>;
type Edge = NonNullable<NonNullable<Page['edges']>[number]>;

/** One review of a specialist. Only a written one has the key `text`; others are a mark alone. */
export type ReviewNode = NonNullable<Edge['node']>;

/** One list of all pages, with what the last of them says of it. */
export function selectReviews<Param>(data: InfiniteData<GetProfileReviewsQuery, Param>) {
  const pages = data.pages.map(({ vxf }) => vxf?.profile?.reviews);
  const last = pages.at(-1);
  return {
    reviews: pages.flatMap((page) => page?.edges ?? []).flatMap((edge) => edge?.node ?? []),
    totalCount: last?.totalCount,
    filteredCount: last?.filteredCount,
    histogram: last?.reviewsMarksHistogram?.filter((entry) => entry !== null) ?? [],
    hasNextPage: last?.pageInfo?.hasNextPage ?? false,
  };
}
