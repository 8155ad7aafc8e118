import { linearInterpolation } from '@libs/uikit-rn';

/** Depends on the map's zoom, so that a marker always covers about the same area. */
export const markerSizeAt = linearInterpolation([
  [14.6, 0],
  [15, 50],
  [16, 110],
  [17, 200],
  [18, 400],
  [20, 650],
]);
