import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import type { Size } from './fitImage';
import { atRest, type Point, type Zoom } from './zoom';

/** The current positions and sizes of the gallery's pictures, for the UI thread. */
export type Stage = {
  /** The page in view. 1.5 is half-way from the second to the third. */
  position: SharedValue<number>;
  /** The page at which it will come to rest. */
  aim: SharedValue<number>;
  /** The page whose picture `zoom` and `pull` move. */
  page: SharedValue<number>;
  zoom: SharedValue<Zoom>;
  /** How far the picture has been pulled out of its place, to leave the gallery. */
  pull: SharedValue<Point>;
  /** The fitted size of each page's picture, once it is known. */
  pictures: SharedValue<Record<number, Size>>;
};

export const useStage = (initialPage: number): Stage => ({
  position: useSharedValue(initialPage),
  aim: useSharedValue(initialPage),
  page: useSharedValue(initialPage),
  zoom: useSharedValue(atRest),
  pull: useSharedValue<Point>({ x: 0, y: 0 }),
  pictures: useSharedValue<Record<number, Size>>({}),
});
