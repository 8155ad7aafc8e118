import { useEffect, useRef, useState } from 'react';
import { useInvokeOnce } from '@core/hooks';
import {
  buildSharedGalleryToZoomImage,
  scaleOverlayStyleOpacity,
  type ScreenProps,
  SCREENS,
  useImagesWithPreviews,
  useVeltoRoute,
  withSharedElements,
} from '@libs/navigation';
import { ImageGallery, useWindowInsets } from '@libs/uikit-rn';
import { galleryFullScreenSharedElements } from './galleryFullScreenSharedElements';

export type GalleryFullScreenParams = {
  /** `id` identifies the preview on the screen below. */
  images: { id: string; url: string }[];
  /** The initial picture. When the gallery closes, this is set to the last one shown. */
  initialIndex: number;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.GALLERY_FULLSCREEN]: GalleryFullScreenParams;
  }
}

function GalleryFullScreen({ navigation }: ScreenProps) {
  const { key: routeKey, params } = useVeltoRoute<typeof SCREENS.ROOT.GALLERY_FULLSCREEN>();
  const { images, initialIndex } = params;
  const pictures = useImagesWithPreviews(images);
  const [SharedImage] = useState(() => buildSharedGalleryToZoomImage({ routeKey }));
  const { additionalBottom } = useWindowInsets();
  const shown = useRef(initialIndex);
  useEffect(() => {
    shown.current = initialIndex;
  }, [initialIndex]);

  const leave = useInvokeOnce(() => {
    navigation.setParams({ initialIndex: shown.current });
    // The picture shrinks into the preview named in the parameters, so they must change first.
    setTimeout(() => navigation.goBack(), 0);
  });

  return (
    <ImageGallery
      imageUrls={pictures}
      initialIndex={initialIndex}
      imageRenderer={SharedImage}
      enableSwipeDown
      keepsSwipedPicture
      onSwipeDownEnd={leave}
      onSelectPhoto={(index) => {
        shown.current = index;
      }}
      additionalInsetBottom={additionalBottom}
      renderHeader={(index) => (
        <ImageGallery.Header index={index} length={images.length} onBackPress={leave} />
      )}
    />
  );
}

export const SharedGalleryFullScreen = withSharedElements(GalleryFullScreen, {
  overlayStyle: scaleOverlayStyleOpacity,
  sharedElements: galleryFullScreenSharedElements,
});
