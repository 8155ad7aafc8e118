import { mapPictures } from '@core/endpoints';
import type { Point } from '@platform/map';

/** The service's limit. */
const largest = { width: 650, height: 450 };

/** The address of a static map around a point. `x2` requests twice the size. */
export function createStaticApiLink(
  { lon, lat }: Point,
  width: number,
  height: number,
  zoom: number,
  x2 = false,
): string {
  const times = x2 ? 2 : 1;
  const size = [Math.min(times * width, largest.width), Math.min(times * height, largest.height)];
  return `${mapPictures}/1.x/?ll=${lon},${lat}&size=${size.map(Math.round).join(',')}&z=${zoom}&l=map`;
}
