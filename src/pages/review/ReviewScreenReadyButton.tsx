import { useQueryClient } from '@tanstack/react-query';
import { Platform } from 'react-native';
import { registerEvent } from '@core/analytics';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useClient } from '@entities/client';
import { type ReviewAuthLinkPayload, useCreateReview, useReviewByHash } from '@entities/review';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import { Button, type RateMark, showFailure, showToast } from '@libs/uikit-rn';
import { ReviewDataContext, selectRating } from './reviewForm';
import { useReviewedProfile } from './ReviewScreenHeader';

const { useEventPublish } = buildLocalEventContextHelpers();

const getMarkForAnalytic = (mark: RateMark): number => (mark === '5+' ? 6 : Number(mark));

/** The server reports which limit was reached. */
const isLimitError = (error: unknown): error is { limitId: unknown } =>
  typeof error === 'object' && error !== null && 'limitId' in error;

function tellLimit(failure: unknown): void {
  if (Array.isArray(failure) && failure.some((error) => isLimitError(error) && Boolean(error.limitId)))
    showFailure('Вы слишком часто редактировали отзыв. Снова изменить его можно только через час.');
}

function useTracker({ profileId, orderId }: ReviewAuthLinkPayload) {
  const { fromSection } = useVeltoRoute<typeof SCREENS.ORDER.REVIEW>().params;
  return (name: string, fields?: object) =>
    registerEvent(name, {
      from_section: fromSection,
      from_platform: Platform.OS,
      prep_id: profileId,
      order_id: orderId,
      ...fields,
    });
}

export function ReviewScreenReadyButton({ link }: { link: ReviewAuthLinkPayload }) {
  const { profileId, orderId, hash } = link;
  const { data: client } = useClient();
  const profile = useReviewedProfile(profileId);
  const rating = ReviewDataContext.usePart(selectRating);
  const isComplete = ReviewDataContext.usePart((form) => form.isFilled && form.unloadedFiles.length === 0);
  const form = ReviewDataContext.useRefPart();
  const change = ReviewDataContext.useChange();

  const cache = useQueryClient();
  const publish = useEventPublish();
  const removeScreen = useScreenRemoval();
  const track = useTracker(link);
  const { mutateAsync: createReview, isPending } = useCreateReview();

  const send = async () => {
    if (!client || !profile || !rating) return;
    const review_mark = getMarkForAnalytic(rating);
    track('send_review_clicked', { review_mark });
    const { text, price, loadedFiles } = form.current;
    if (!text) {
      track('send_review_error');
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
      fileIds: loadedFiles.map(({ _id }) => _id),
      profile: { _id: profileId, name: profile.name },
    }).catch(tellLimit);
    if (!answer) return;
    void publish('order:invalidate', { orderId });
    void cache.invalidateQueries({ queryKey: useReviewByHash.getKey(link) });
    track('send_review_success', { review_mark, review_id: Number(answer.sendReview?.review?._id ?? 0) });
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
