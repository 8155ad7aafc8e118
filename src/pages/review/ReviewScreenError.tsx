import { useEffect } from 'react';
import { logger } from '@core/logger';
import { NBSP } from '@core/russian';
import type { ReviewAuthLinkPayload } from '@entities/review';
import { ReviewImpossible } from './ReviewImpossible';

type ReviewScreenErrorProps = { linkPayload: ReviewAuthLinkPayload; error: unknown };

/** The server doesn't allow this specialist to be reviewed with this link. */
export function ReviewScreenError({ linkPayload: { orderId, profileId }, error }: ReviewScreenErrorProps) {
  useEffect(() => {
    // Doesn't log the link's hash, because anyone who knows it can change the review.
    logger.error(
      {
        error,
        velto: { order: { id: orderId }, prep: { id: profileId } },
        tags: ['#review'],
        event: { action: 'openReview' },
      },
      'Unable open review by hash',
    );
  }, [error, orderId, profileId]);
  return (
    <ReviewImpossible
      title={`Похоже, вы не работали с${NBSP}этим специалистом — оставить отзыв нельзя`}
      orderId={orderId}
    />
  );
}
