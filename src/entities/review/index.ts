export { getReviewAuthLinkPayload, type ReviewAuthLinkPayload } from './reviewLink';
export { prepareReviewItemProps, type ReviewItemProps } from './reviewItem';
export {
  DEFAULT_SORTING,
  type ReviewNode,
  REVIEWS_COUNT,
  type ReviewsSorting,
  SORTING_NEW,
} from './reviewsList';
export { type CreateReviewParams, useCreateReview } from './useCreateReview';
export { useReviewByAuthLink, useReviewByHash } from './useReviewByHash';
export { type ReviewsListResult, useReviewsList } from './useReviewsList';
export { GreatBadge } from './widgets/GreatBadge';
export { ReviewItem } from './widgets/ReviewItem';
export type { WrittenReviewData } from './writtenReview';
