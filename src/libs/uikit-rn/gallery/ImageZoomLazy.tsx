import type { ComponentType } from 'react';
import { type ImageStyle, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { EmptyWithTitle } from '../empty/Empty';
import { Loader } from '../loader/Loader';
import { fitImage } from './fitImage';
import { ImageZoom, type ImageZoomProps } from './ImageZoom';
import { useNaturalSize } from './useNaturalSize';

export type GalleryImage = { id?: string; url: string };

export type ImageRendererProps = {
  id: string;
  /** Whether it is the gallery's shown picture. */
  isCurrent: boolean;
  /** Fades the picture in when its size is known. */
  animatedProps: { style: CSSStyle<ImageStyle> };
  style: ImageStyle;
  source: { uri: string };
};

type ImageZoomLazyProps = Omit<ImageZoomProps, 'imageWidth' | 'imageHeight' | 'children'> & {
  image: GalleryImage;
  /** While false nothing is loaded. */
  enabled?: boolean;
  imageRenderer?: ComponentType<ImageRendererProps>;
};

/** One page of a gallery. */
export function ImageZoomLazy({
  image: { id, url },
  enabled = true,
  isActive = false,
  imageRenderer: Picture = FadingPicture,
  ...zoom
}: ImageZoomLazyProps) {
  const natural = useNaturalSize(url, enabled);
  const window = useWindowDimensions();
  const isReady = natural.state === 'success';
  const frame = { width: zoom.cropWidth, height: zoom.cropHeight };
  const { width, height } = isReady ? fitImage(natural.size, frame) : { width: 0, height: 0 };
  return (
    <View>
      <ImageZoom {...zoom} isActive={isActive} imageWidth={width} imageHeight={height}>
        <Picture
          id={id ?? url}
          isCurrent={isActive}
          animatedProps={{
            style: { opacity: isReady ? 1 : 0, transitionProperty: 'opacity', transitionDuration: 100 },
          }}
          style={{ width: '100%', height }}
          source={{ uri: url }}
        />
      </ImageZoom>
      {!isReady && (
        <View style={[styles.status, { width: window.width }]}>
          {natural.state === 'loading' && <Loader color="g100" />}
          {natural.state === 'error' && <EmptyWithTitle title="Ошибка загрузки изображения" color="g100" />}
        </View>
      )}
    </View>
  );
}

const FadingPicture = ({ animatedProps, style, source }: ImageRendererProps) => (
  <Animated.Image source={source} style={[style, animatedProps.style]} />
);

const styles = StyleSheet.create({
  status: { position: 'absolute', top: 0, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
