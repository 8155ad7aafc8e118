import type { TransitionStyle } from './transitions';
import { onTheWay, resized } from './transitionStyles';

/** Enlarges a preview to the picture's size in the gallery. */
export const imageToGalleryZoom =
  ({ borderRadius = 0 }: { borderRadius?: number }): TransitionStyle =>
  ({ position, startPositionSize, endPositionSize }) => {
    'worklet';
    return {
      ...resized(position, startPositionSize, endPositionSize),
      borderRadius: onTheWay(position, borderRadius, 0),
      overflow: 'hidden',
    };
  };

/** Returns a picture to its preview, where it waits until the rest of the gallery has faded out. */
export const galleryToImageZoom: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  const arrival = Math.min(position / 0.3, 1);
  return {
    ...resized(arrival, startPositionSize, endPositionSize),
    borderRadius: onTheWay(arrival, 0, 18),
    overflow: 'hidden',
  };
};
