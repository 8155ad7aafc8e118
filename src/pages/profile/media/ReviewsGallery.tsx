import type { ReviewItemProps } from '@entities/review';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { ImageGallery, RATE_MARKS_ARRAY, RateStarsWithoutAnimation } from '@libs/uikit-rn';
import { Gallery } from './Gallery';

const { REVIEWS_GALLERY } = SCREENS.PROFILE;

export type ReviewsGalleryParams = {
  /** The specialist, not the author of the review. */
  profileAvatarAndName: { avatar?: string; name?: string };
  images: NonNullable<ReviewItemProps['photos']>;
  /** For example "5". */
  reviewMark: string;
  currentImageIndex?: number;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [REVIEWS_GALLERY]: ReviewsGalleryParams;
  }
}

type GalleryFooterProps = {
  index: number;
  author: ReviewsGalleryParams['profileAvatarAndName'];
  reviewValue: string;
};

/** Only whole marks have stars. */
function GalleryFooter({ index, author, reviewValue }: GalleryFooterProps) {
  const mark = RATE_MARKS_ARRAY.find((each) => each === reviewValue);
  return (
    <ImageGallery.Footer
      key={index}
      author={author}
      rightCornerBlock={mark && <RateStarsWithoutAnimation value={mark} height={16} theme="dark" />}
    />
  );
}

export function ReviewsGallery() {
  const { profileAvatarAndName, images, reviewMark, currentImageIndex } =
    useVeltoRoute<typeof REVIEWS_GALLERY>().params;
  return (
    <Gallery
      images={images}
      currentImageIndex={currentImageIndex}
      renderFooter={(index) => (
        <GalleryFooter index={index} author={profileAvatarAndName} reviewValue={reviewMark} />
      )}
    />
  );
}
