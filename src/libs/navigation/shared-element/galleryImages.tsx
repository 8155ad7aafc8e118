// Pictures that grow from a screen into the gallery, and shrink back when it closes.
import { useContext, useState } from 'react';
import type { ImageProps, ImageSourcePropType } from 'react-native';
import Animated from 'react-native-reanimated';
import { FadingPicture, type GalleryImage, type ImageRendererProps, useNaturalSize } from '@libs/uikit-rn';
import { galleryToImageZoom, imageToGalleryZoom } from './galleryZoom';
import { SharedElement } from './SharedElement';
import { TransitionsContext } from './transitions';

const fill = { width: '100%', height: '100%' } as const;

/** The picture is drawn in two places but should only be loaded once. */
export function markSourceAsCached<Source extends ImageSourcePropType>(source: Source): Source {
  if (typeof source !== 'object') return source;
  const mark = (one: object) => ({ ...one, cache: 'force-cache' });
  return (Array.isArray(source) ? source.map(mark) : mark(source)) as Source;
}

export function getFirstSource(source: ImageSourcePropType | undefined): string | undefined {
  const first = Array.isArray(source) ? source[0] : source;
  return typeof first === 'object' ? first.uri : undefined;
}

type PreviewProps = Omit<ImageProps, 'id' | 'borderRadius'> & { id: string; borderRadius?: number };

/** Draws previews on the screen with this key. */
export const buildSharedGalleryPreviewImage = ({ routeKey }: { routeKey: string }) =>
  function SharedGalleryPreviewImage({ id, source, style, borderRadius, ...image }: PreviewProps) {
    const uri = getFirstSource(source);
    const natural = useNaturalSize(uri ?? '', uri !== undefined);
    return (
      <SharedElement
        id={id}
        routeKey={routeKey}
        transitionStyle={imageToGalleryZoom({ borderRadius })}
        picture={uri && natural.state === 'success' ? { uri, size: natural.size } : undefined}
        style={style}
      >
        <Animated.Image
          {...image}
          source={source && markSourceAsCached(source)}
          style={[fill, { borderRadius }]}
        />
      </SharedElement>
    );
  };

/** Draws the corresponding pictures in the gallery. */
export const buildSharedGalleryToZoomImage = ({ routeKey }: { routeKey: string }) =>
  function SharedGalleryImage({ id, isCurrent, style, source, ...image }: ImageRendererProps) {
    return (
      // Only the visible picture moves. The others keep their place in the tree, so that they aren't loaded again.
      <SharedElement
        id={isCurrent ? id : ''}
        routeKey={routeKey}
        transitionStyle={galleryToImageZoom}
        style={style}
      >
        <FadingPicture {...image} source={markSourceAsCached(source)} style={fill} />
      </SharedElement>
    );
  };

/** Adds the previews from which the gallery opens. They are shown until the pictures have loaded. */
export function useImagesWithPreviews(images: GalleryImage[]): GalleryImage[] {
  const transitions = useContext(TransitionsContext);
  const [previews] = useState(() => images.map(({ id }) => transitions?.findPicture(id)));
  return images.map((image, index) => ({ ...image, preview: previews[index] }));
}
