import type { FullProfile } from '@entities/profile';
import { type ReviewNode, REVIEWS_COUNT } from '@entities/review';

type Section =
  | 'header'
  | 'geo'
  | 'prices'
  | 'fullInfo'
  | 'mediaBlock'
  | 'emptyReviews'
  | 'reviewsListHeader'
  | 'allReviewsButton';
export type ListedReview = { type: 'review'; review: ReviewNode; isFirst: boolean; isLast: boolean };
export type ProfileListItem = { type: Section } | ListedReview;

const blocks: readonly ProfileListItem[] = (
  ['header', 'geo', 'prices', 'fullInfo', 'mediaBlock'] as const
).map((type) => ({ type }));
/** The index of the reviews' heading, or of the message that there are none. */
export const REVIEWS_INDEX = blocks.length;

type Reviews = Pick<FullProfile, 'reviewsCount' | 'servicesWithReviewsCountMap'>;

/** How many reviews are about the services the customer is looking for. Undefined if those are unknown. */
export const countYourServiceReviews = (
  profile: Reviews | undefined,
  servicesIds: readonly string[] = [],
): number | undefined =>
  servicesIds.length > 0
    ? servicesIds.reduce((sum, id) => sum + (profile?.servicesWithReviewsCountMap[id] ?? 0), 0)
    : undefined;

/** Whether there are more reviews than the page shows. */
export function hasMoreReviews(
  profile: Reviews | undefined,
  yourServiceReviewsCount: number | undefined,
  loadedCount: number,
): boolean {
  const reviewsCount = profile?.reviewsCount ?? 0;
  return yourServiceReviewsCount ? reviewsCount !== loadedCount : reviewsCount > REVIEWS_COUNT;
}

export function getProfileRows(
  reviewsCount: number | null | undefined,
  reviews: readonly ReviewNode[],
  hasMore: boolean,
): readonly ProfileListItem[] {
  const shown = reviews.slice(0, REVIEWS_COUNT);
  return [
    ...blocks,
    { type: reviewsCount === 0 ? 'emptyReviews' : 'reviewsListHeader' },
    ...shown.map((review, index) => ({
      type: 'review' as const,
      review,
      isFirst: index === 0,
      isLast: index === shown.length - 1,
    })),
    ...(hasMore ? [{ type: 'allReviewsButton' as const }] : []),
  ];
}
