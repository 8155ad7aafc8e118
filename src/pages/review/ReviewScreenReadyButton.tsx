import { useQueryClient } from '@tanstack/react-query';
import { useClient } from '@entities/client';
import { useEventPublish } from '@entities/order';
import {
  type ReviewAuthLinkPayload,
  type ReviewScreenParams,
  useCreateReview,
  useReviewByHash,
} from '@entities/review';
import { useReturnAfterSignIn } from '@features/auth';
import { SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import { Button, showFailure, showToast } from '@libs/uikit-rn';
import { isUploaded, ReviewDataContext, selectRating } from './reviewForm';
import { useReviewedProfile } from './ReviewScreenHeader';
import { trackSendReviewClicked, trackSendReviewError, trackSendReviewSuccess } from './trackers';

/** The server reports which limit was reached. */
const isLimitError = (error: unknown): error is { limitId: unknown } =>
  typeof error === 'object' && error !== null && 'limitId' in error;

function tellLimit(failure: unknown): void {
  if (Array.isArray(failure) && failure.some((error) => isLimitError(error) && Boolean(error.limitId)))
    showFailure('Вы слишком часто редактировали отзыв. Снова изменить его можно только через час.');
}

export function ReviewScreenReadyButton({ linkPayload }: { linkPayload: ReviewAuthLinkPayload }) {
  const { profileId, orderId, hash } = linkPayload;
  const { data: client } = useClient();
  const profile = useReviewedProfile(profileId);
  const rating = ReviewDataContext.usePart(selectRating);
  const isComplete = ReviewDataContext.usePart((form) => form.isFilled && form.files.every(isUploaded));
  const form = ReviewDataContext.useRefPart();
  const change = ReviewDataContext.useChange();

  const cache = useQueryClient();
  const publish = useEventPublish();
  const removeScreen = useScreenRemoval();
  const { params } = useVeltoRoute<typeof SCREENS.ORDER.REVIEW>();
  const reviewed = { fromSection: params.fromSection, profileId, orderId };
  const { mutateAsync: createReview, isPending } = useCreateReview();

  const stopReturning = useReturnAfterSignIn(() => {
    const { isFilled, text, price, files } = form.current;
    const draft = isFilled ? { text, price, files: files.filter(isUploaded) } : undefined;
    const returned: ReviewScreenParams = { ...params, rating, draft };
    return { name: SCREENS.ORDER.REVIEW, params: returned };
  });

  const send = async () => {
    if (!client || !profile || !rating) return;
    trackSendReviewClicked({ ...reviewed, mark: rating });
    const { text, price, files } = form.current;
    if (!text) {
      trackSendReviewError(reviewed);
      change((state) => ({ ...state, showTextError: true }));
      return;
    }
    const answer = await createReview({
      authReviewHash: hash,
      client,
      text,
      price,
      rating,
      orderId,
      fileIds: files.filter(isUploaded).map(({ _id }) => _id),
      profile: { _id: profileId, name: profile.name },
    }).catch(tellLimit);
    if (!answer) return;
    stopReturning();
    void publish('order:invalidate', { orderId });
    void cache.invalidateQueries({ queryKey: useReviewByHash.getKey(linkPayload) });
    const reviewId = Number(answer.sendReview?.review?._id ?? 0);
    trackSendReviewSuccess({ ...reviewed, mark: rating, reviewId });
    removeScreen();
    showToast('Опубликуем ваш отзыв сразу после проверки');
  };

  return (
    <Button
      color="veltoBrand"
      disabled={!client || !profile || !rating || !isComplete || isPending}
      loading={isPending}
      onPress={() => void send()}
    >
      Готово
    </Button>
  );
}
