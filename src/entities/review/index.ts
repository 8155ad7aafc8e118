export { getReviewAuthLinkPayload, type ReviewAuthLinkPayload } from './reviewLink';
export { prepareReviewItemProps, type ReviewItemProps } from './reviewItem';
export {
  DEFAULT_SORTING,
  REVIEWS_COUNT,
  type ReviewNode,
  type ReviewsSorting,
  SORTING_NEW,
} from './reviewsList';
export type { ReviewDraft, ReviewScreenParams } from './routes';
export { useCreateReview } from './useCreateReview';
export { useReviewByAuthLink, useReviewByHash } from './useReviewByHash';
export { useFirstReviews, useReviewsList } from './useReviewsList';
export { GreatBadge } from './widgets/GreatBadge';
export { ReviewItem } from './widgets/ReviewItem';
export type { WrittenReviewData } from './writtenReview';
