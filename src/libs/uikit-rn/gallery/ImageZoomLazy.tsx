import type { ComponentType } from 'react';
import { Image, type ImageStyle, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { css, type CSSStyle } from 'react-native-reanimated';
import { Empty, EmptyWithTitle } from '../empty/Empty';
import { Icon24FiFileText } from '../icons';
import { Loader } from '../loader/Loader';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { changeRgbaAlpha, TOKENS } from '../tokens';
import { fillFrame, fitImage, type Size } from './fitImage';
import { ImageZoom, type ImageZoomProps } from './ImageZoom';
import { useNaturalSize } from './useNaturalSize';

/** An already loaded picture, possibly a smaller copy, with its own size. */
export type GalleryPreview = { uri: string; size: Size };
/** Shows the preview until the picture has loaded. A document has no picture, so it is shown by its name. */
export type GalleryImage = { id?: string; url: string; preview?: GalleryPreview; documentName?: string };

export type ImageRendererProps = {
  id: string;
  /** Whether this is the gallery's current picture. */
  isCurrent: boolean;
  /** Fades in the picture once its size is known. */
  animatedProps: { style: CSSStyle<ImageStyle> };
  style: ImageStyle;
  source: { uri: string };
  preview: GalleryPreview | undefined;
};

type ImageZoomLazyProps = Omit<ImageZoomProps, 'imageWidth' | 'imageHeight' | 'children'> & {
  image: GalleryImage;
  /** If false, nothing is loaded. */
  enabled?: boolean;
  imageRenderer?: ComponentType<ImageRendererProps>;
};

/** One page of a gallery. */
export function ImageZoomLazy({
  image: { id, url, preview, documentName },
  enabled = true,
  isActive = false,
  imageRenderer: Picture = FadingPicture,
  ...zoom
}: ImageZoomLazyProps) {
  const natural = useNaturalSize(url, enabled && !documentName);
  const window = useWindowDimensions();
  const isReady = natural.state === 'success';
  const frame = { width: zoom.cropWidth, height: zoom.cropHeight };
  const { width, height } = isReady ? fitImage(natural.size, frame) : sizeOfPreview(preview, url, frame);
  return (
    <View>
      <ImageZoom {...zoom} isActive={isActive} imageWidth={width} imageHeight={height}>
        {!documentName && (
          <Picture
            id={id ?? url}
            isCurrent={isActive}
            animatedProps={{
              style: { opacity: isReady ? 1 : 0, transitionProperty: 'opacity', transitionDuration: 100 },
            }}
            style={{ width: '100%', height }}
            source={{ uri: url }}
            preview={preview}
          />
        )}
      </ImageZoom>
      {!isReady && (
        <View style={[styles.status, natural.state === 'error' && styles.failed, { width: window.width }]}>
          {natural.state === 'loading' && (
            <Animated.View style={appearing.late}>
              <Loader color="g100" />
            </Animated.View>
          )}
          {natural.state === 'error' && <EmptyWithTitle title="Ошибка загрузки изображения" color="g100" />}
          {documentName && (
            <Empty style={styles.document}>
              <Icon24FiFileText width={48} height={48} color={TOKENS.colors.g100} />
              <DeprecatedHeading size="s" color="g100" style={styles.documentName}>
                {documentName}
              </DeprecatedHeading>
            </Empty>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The expected size of the picture. A preview that is a smaller copy is assumed to belong to a picture that fills
 * the frame.
 */
function sizeOfPreview(preview: GalleryPreview | undefined, url: string, frame: Size): Size {
  if (!preview) return { width: 0, height: 0 };
  return preview.uri === url ? fitImage(preview.size, frame) : fillFrame(preview.size, frame);
}

type FadingPictureProps = Pick<ImageRendererProps, 'animatedProps' | 'style' | 'source' | 'preview'>;

export const FadingPicture = ({ animatedProps, style, source, preview }: FadingPictureProps) => (
  <View style={style}>
    {preview && <Image source={{ uri: preview.uri }} style={StyleSheet.absoluteFill} />}
    <Animated.Image source={source} style={[styles.picture, animatedProps.style]} />
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  /** Keeps the message readable on top of a preview. */
  failed: { backgroundColor: changeRgbaAlpha(TOKENS.colors.g500, 0.6) },
  document: { gap: 16, maxWidth: '100%', paddingHorizontal: 28 },
  documentName: { maxWidth: '100%', textAlign: 'center' },
  status: { position: 'absolute', top: 0, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
/** Waits until the preview has moved into the gallery. A picture that loads quickly doesn't need a loader. */
const appearing = css.create({
  late: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 200,
    animationDelay: 300,
    animationFillMode: 'backwards',
  },
});
