import type { InfiniteData } from '@tanstack/react-query';
import type { GetProfileReviewsQuery } from './api/GetProfileReviews.generated';

/** The number of reviews on a page. */
export const REVIEWS_COUNT = 20;

/** How to sort reviews: by "SERVICE", "DATE" or "MARK", in "DESC" or "ASC" order. */
export type ReviewsSorting = { sortBy: string; sortOrder: string; label?: string | null };

export const DEFAULT_SORTING: ReviewsSorting = { sortBy: 'SERVICE', sortOrder: 'DESC' };
export const SORTING_NEW: ReviewsSorting = { sortBy: 'DATE', sortOrder: 'DESC' };

type Answer = GetProfileReviewsQuery;
type ServerPage = NonNullable<NonNullable<NonNullable<Answer['vxf']>['profile']>['reviews']>;
type Edge = NonNullable<NonNullable<ServerPage['edges']>[number]>;

/** A review of a specialist. Only reviews with a text have the key `text`; others are just a rating. */
export type ReviewNode = NonNullable<Edge['node']>;

/** The server's page with its reviews as a plain list. Empty if the specialist doesn't exist. */
type ReviewsPage = Partial<ServerPage> & { reviews?: ReviewNode[] };

function toPage({ vxf }: Answer): ReviewsPage {
  const page = vxf?.profile?.reviews;
  return { ...page, reviews: page?.edges?.flatMap((edge) => edge?.node ?? []) };
}

export const selectReviews = <Param>({
  pages,
  pageParams,
}: InfiniteData<Answer, Param>): InfiniteData<ReviewsPage, Param> => ({
  pages: pages.map(toPage),
  pageParams,
});

export const selectFirstReviews = <Param>({ pages }: InfiniteData<Answer, Param>) =>
  pages[0] && toPage(pages[0]).reviews;

/** Combines all pages into one list, with the totals from the last page. */
export function selectReviewsList<Param>(answers: InfiniteData<Answer, Param>) {
  const { pages } = selectReviews(answers);
  const last = pages.at(-1);
  return {
    reviews: pages.flatMap(({ reviews }) => reviews ?? []),
    totalCount: last?.totalCount,
    filteredCount: last?.filteredCount,
    histogram: last?.reviewsMarksHistogram?.filter((entry) => entry !== null) ?? [],
    hasNextPage: last?.pageInfo?.hasNextPage ?? false,
  };
}
