import { View } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { ImagesPreview, type ImagesPreviewProps } from './ImagesPreview';

const shownAtMost = 3;

export type ImagesPreviewControllerProps = Pick<ImagesPreviewProps, 'images' | 'ImageRenderer'> & {
  /** Called with the photo's index. */
  onPhotoPress?: (index: number) => void;
  /** Set this when the screen has stopped moving, because loading photos would disturb its animation. */
  screenAnimationFinished?: boolean;
};

/** The first photos of a review. */
export function ImagesPreviewController({
  images,
  onPhotoPress,
  ImageRenderer,
  screenAnimationFinished = true,
}: ImagesPreviewControllerProps) {
  const styles = useStyleSheet(sheet);
  const shown = images.slice(0, shownAtMost);
  if (!shown.length) return null;
  return (
    <View style={styles.previews}>
      {screenAnimationFinished && (
        <ImagesPreview
          images={shown}
          extraImages={images.length - shown.length}
          onPress={onPhotoPress}
          ImageRenderer={ImageRenderer}
        />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  previews: { marginBottom: spaces[5], paddingHorizontal: 10 },
}));
