import type { TransitionStyle } from './transitions';
import { onTheWay, resized } from './transitionStyles';

/** Grows a preview to the size that the picture has in the gallery. */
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

/** Takes a picture of the gallery back to its preview, where it waits for the rest of the gallery to fade. */
export const galleryToImageZoom: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  const arrival = Math.min(position / 0.3, 1);
  return {
    ...resized(arrival, startPositionSize, endPositionSize),
    borderRadius: onTheWay(arrival, 0, 18),
    overflow: 'hidden',
  };
};
