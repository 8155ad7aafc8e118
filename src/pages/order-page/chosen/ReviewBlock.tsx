import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { NBSP, prettyNumber } from '@core/russian';
import type { SelectedSpecialistRouter } from '@entities/order-chats';
import type { WrittenReviewData } from '@entities/review';
import { buildSharedGalleryPreviewImage } from '@libs/navigation';
import { createStyleSheet, ReviewCard, useStyleSheet } from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';
import { useSelectedSpecialist } from './SelectedSpecScreenContext';
import { SendReview } from './SendReview';

type ReviewBlockProps = {
  /** Asks for a rating of the job instead of a review. */
  isOtznm?: boolean | null;
  reviewByHash?: WrittenReviewData | null;
  router: SelectedSpecialistRouter;
  style?: StyleProp<ViewStyle>;
};

/** The customer's review of the job, or a request to write one. */
export const ReviewBlock = memo(function ReviewBlock({
  isOtznm,
  reviewByHash: review,
  router,
  style,
}: ReviewBlockProps) {
  const styles = useStyleSheet(sheet);
  const authReviewLink = useSelectedSpecialist((block) => block.authReviewLink);
  return (
    <View style={styles.wide}>
      {review ? (
        <OwnReview review={review} router={router} style={style} />
      ) : (
        <SendReview
          title={isOtznm ? 'Оцените работу специалиста' : 'Оставить отзыв'}
          style={style}
          onRatingSelect={(mark) => router.goToReviewScreen(authReviewLink, mark)}
        />
      )}
    </View>
  );
});

type OwnReviewProps = Pick<ReviewBlockProps, 'router' | 'style'> & { review: WrittenReviewData };

function OwnReview({ review, router, style }: OwnReviewProps) {
  const { files, price, statusText, text, veltoMark } = review;
  const authReviewLink = useSelectedSpecialist((block) => block.authReviewLink);
  const isScreenRaised = useContextAtomValue(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const images = useMemo(
    () => files.flatMap(({ _id, urlOriginal }) => (urlOriginal ? { id: _id, url: urlOriginal } : [])),
    [files],
  );
  const routeKey = router.getRouteKey();
  // A new component would reload the photos.
  const PreviewImage = useMemo(() => buildSharedGalleryPreviewImage({ routeKey }), [routeKey]);
  const edit = () => router.goToReviewScreen(authReviewLink);
  return (
    <ReviewCard
      title="Ваша оценка"
      onEditPress={edit}
      onWritePress={text ? undefined : edit}
      onPhotoPress={(index) => router.goToFullscreenGallery(images, index)}
      status={statusText}
      starsValue={veltoMark ?? ''}
      text={text}
      images={images}
      price={price?.currency ? `${prettyNumber(price.value)}${NBSP}${price.currency}` : ''}
      ImageRenderer={PreviewImage}
      screenAnimationFinished={isScreenRaised}
      style={style}
    />
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ wide: { marginHorizontal: -spaces[2] } }));
