import { type ReactNode, useEffect } from 'react';
import { useScreenRemoval } from '@libs/navigation';
import { ImageGallery, useWindowInsets } from '@libs/uikit-rn';
import { findShownPictures } from './pictures';

type GalleryProps = {
  images: readonly { urlOriginal: string | null }[];
  currentImageIndex?: number;
  /** Called with the index in `images`. */
  renderFooter: (index: number) => ReactNode;
};

/** Full-screen pictures. The screen is removed when the customer closes them. */
export function Gallery({ images, currentImageIndex, renderFooter }: GalleryProps) {
  const removeScreen = useScreenRemoval();
  const { additionalBottom } = useWindowInsets();
  const { shown, initialIndex } = findShownPictures(images, currentImageIndex);

  const isEmpty = shown.length === 0;
  useEffect(() => {
    if (isEmpty) removeScreen(); // it would be invisible but block all touches
  }, [isEmpty, removeScreen]);
  if (isEmpty) return null;

  return (
    <ImageGallery
      imageUrls={shown}
      initialIndex={initialIndex}
      enableSwipeDown
      onSwipeDownEnd={removeScreen}
      additionalInsetBottom={additionalBottom}
      renderHeader={(index) => (
        <ImageGallery.Header index={index} length={shown.length} onBackPress={removeScreen} />
      )}
      renderFooter={(index) => renderFooter(shown[index]!.place)}
    />
  );
}
