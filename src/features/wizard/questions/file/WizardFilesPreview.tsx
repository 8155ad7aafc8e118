import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { galleryFullscreenOptions, removeScreenByName, ScreenPortal } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  type GalleryImage,
  Icon24Trash,
  ImageGallery,
  useWindowInsets,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { SheetName } from '../QuestionSheet';

type GalleryProps = {
  /** Includes documents, so that an index refers to the same file here and among the tiles. */
  files: GalleryImage[];
  initialIndex: number;
  hasPersonalData: boolean;
  onItemRemoved: (index: number) => void;
};

/** Shows attached files in full size and lets the customer remove them. Closes when the last one is removed. */
export function WizardFilesPreview({ name, ...gallery }: GalleryProps & { name: SheetName }) {
  // 1 at rest. The screen fades while a picture is dragged away.
  const [swipeDownOffset] = useState(() => new Animated.Value(1));
  return (
    <ScreenPortal name={name} options={galleryFullscreenOptions({ swipeDownOffset })}>
      {({ navigation }) => (
        <Gallery
          // The screen opens before it knows which file was tapped.
          key={gallery.initialIndex}
          {...gallery}
          swipeDownOffset={swipeDownOffset}
          onClosed={() => navigation.dispatch(removeScreenByName(name))}
        />
      )}
    </ScreenPortal>
  );
}

function Gallery({
  files,
  initialIndex,
  hasPersonalData,
  onItemRemoved,
  swipeDownOffset,
  onClosed,
}: GalleryProps & { swipeDownOffset: Animated.Value; onClosed: () => void }) {
  const { additionalBottom } = useWindowInsets();
  const close = usePersistCallback(onClosed);
  const isEmpty = files.length === 0;
  useEffect(() => {
    if (isEmpty) close();
  }, [isEmpty, close]);
  useEffect(() => () => swipeDownOffset.setValue(1), [swipeDownOffset]);
  return (
    <ImageGallery
      ref={hasPersonalData ? markSensitive : undefined}
      imageUrls={files}
      initialIndex={initialIndex}
      enableSwipeDown
      onSwipeDown={(value) => swipeDownOffset.setValue(value)}
      onSwipeDownEnd={() => {
        swipeDownOffset.setValue(0);
        onClosed();
      }}
      additionalInsetBottom={additionalBottom}
      renderHeader={(index) => (
        <ImageGallery.Header index={index} length={files.length} onBackPress={onClosed} />
      )}
      renderFooter={(index) => (
        <ButtonsGroup style={{ paddingHorizontal: 16 }}>
          <Button color="g100" style={{ flex: 1 }} onPress={onClosed}>
            Закрыть
          </Button>
          <Button iconOnly color="g100" aria-label="Убрать файл" onPress={() => onItemRemoved(index)}>
            <Icon24Trash />
          </Button>
        </ButtonsGroup>
      )}
    />
  );
}
