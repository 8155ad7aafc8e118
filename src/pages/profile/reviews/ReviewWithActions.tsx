import { prepareReviewItemProps, ReviewItem, type ReviewNode } from '@entities/review';
import { ReviewContextMenu } from './ReviewContextMenu';
import type { ReviewActions } from './useReviewActions';

type ReviewWithActionsProps = { review: ReviewNode; actions: ReviewActions };

/** A review on a specialist's page, with its actions. The list adds the space around it. */
export function ReviewWithActions({ review, actions }: ReviewWithActionsProps) {
  const authorId = review.authorInfo?.id ?? '';
  return (
    <ReviewItem
      {...prepareReviewItemProps(review)}
      onPhotoPressed={(index) => actions.openPhoto(review, index)}
      HeaderAppendIcon={
        <ReviewContextMenu authorId={authorId} onPressAction={() => actions.complain(authorId)} />
      }
    />
  );
}
