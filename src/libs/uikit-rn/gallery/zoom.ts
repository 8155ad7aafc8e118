import type { Size } from './fitImage';

export type Point = { x: number; y: number };
/** How large the picture is drawn, and how far its centre stands from that of its frame. */
export type Zoom = Point & { scale: number };

export const atRest: Zoom = { scale: 1, x: 0, y: 0 };
const largest = 5;

export const isZoomed = ({ scale }: Zoom) => {
  'worklet';
  return scale > 1.01;
};

/** How far the picture can go each way before its edge enters the frame. */
export function reach(picture: Size, frame: Size, scale: number): Point {
  'worklet';
  return {
    x: Math.max(0, (picture.width * scale - frame.width) / 2),
    y: Math.max(0, (picture.height * scale - frame.height) / 2),
  };
}

const between = (value: number, limit: number) => {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
};

/** The nearest place at which the picture may come to rest. */
export function settled(zoom: Zoom, picture: Size, frame: Size): Zoom {
  'worklet';
  const scale = Math.min(Math.max(zoom.scale, 1), largest);
  const limit = reach(picture, frame, scale);
  return { scale, x: between(zoom.x, limit.x), y: between(zoom.y, limit.y) };
}

/** The same picture at another scale, with what lay under `from` now under `to`. Points count from the frame's centre. */
export function zoomedAround(zoom: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  'worklet';
  const ratio = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * ratio, y: to.y - (from.y - zoom.y) * ratio };
}

/** Beyond its ends a value follows the finger ever more slowly. */
export function resisted(value: number, min: number, max: number): number {
  'worklet';
  const end = Math.min(Math.max(value, min), max);
  return end + (value - end) * 0.4;
}

/** While fingers hold it, a picture may become a little smaller or larger than it may stay. */
export const heldScale = (scale: number) => {
  'worklet';
  return resisted(scale, 1, largest);
};

/** What a double tap zooms to: the frame is filled, and the picture is at least twice as large. */
export function closeUpScale(picture: Size, frame: Size): number {
  'worklet';
  const filling = Math.max(frame.width / picture.width, frame.height / picture.height);
  return Math.min(Math.max(filling, 2), largest);
}

/**
 * A zoomed picture under the finger. Only a drag that begins with the picture at its edge goes on to turn the page, by
 * what is `beyond` that edge: nobody leaves a picture by looking around in it.
 */
export function dragged(start: Zoom, way: Point, picture: Size, frame: Size): Point & { beyond: number } {
  'worklet';
  const limit = reach(picture, frame, start.scale);
  const x = start.x + way.x;
  const y = resisted(start.y + way.y, -limit.y, limit.y);
  const isAtEdge = start.x * Math.sign(way.x) >= limit.x - 1;
  if (!isAtEdge) return { x: resisted(x, -limit.x, limit.x), y, beyond: 0 };
  const inside = between(x, limit.x);
  return { x: inside, y, beyond: x - inside };
}
