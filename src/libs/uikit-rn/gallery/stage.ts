import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import type { Size } from './fitImage';
import { atRest, type Point, type Zoom } from './zoom';

/** The current positions and sizes of the gallery's pictures, for the UI thread. */
export type Stage = {
  /** The visible page. 1.5 is half-way between the second and the third. */
  position: SharedValue<number>;
  /** The page where it will stop. */
  aim: SharedValue<number>;
  /** The page whose picture is moved by `zoom` and `pull`. */
  page: SharedValue<number>;
  zoom: SharedValue<Zoom>;
  /** How far the picture has been dragged out of its place to close the gallery. */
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
