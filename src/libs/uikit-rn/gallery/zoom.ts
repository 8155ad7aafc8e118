import type { Size } from './fitImage';

export type Point = { x: number; y: number };
/** The scale of the picture, and the distance between its centre and the frame's. */
export type Zoom = Point & { scale: number };

export const atRest: Zoom = { scale: 1, x: 0, y: 0 };
const largest = 5;

export const isZoomed = ({ scale }: Zoom) => {
  'worklet';
  return scale > 1.01;
};

/** How far the picture can move in each direction before its edge becomes visible. */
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

/** The nearest scale and position where the picture may come to rest. */
export function settled(zoom: Zoom, picture: Size, frame: Size): Zoom {
  'worklet';
  const scale = Math.min(Math.max(zoom.scale, 1), largest);
  const limit = reach(picture, frame, scale);
  return { scale, x: between(zoom.x, limit.x), y: between(zoom.y, limit.y) };
}

/**
 * Changes the scale, and moves the point of the picture at `from` to `to`. Both are relative to the frame's centre.
 */
export function zoomedAround(zoom: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  'worklet';
  const ratio = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * ratio, y: to.y - (from.y - zoom.y) * ratio };
}

/** Converts a point of the frame into its distance from the centre. */
export function fromCentre(frame: Size, x: number, y: number): Point {
  'worklet';
  return { x: x - frame.width / 2, y: y - frame.height / 2 };
}

/** The next step when zooming around a point, within the picture's limits. */
export function zoomedBy(factor: number, at: Point, zoom: Zoom, picture: Size, frame: Size): Zoom {
  'worklet';
  const { scale } = settled({ ...zoom, scale: zoom.scale * factor }, picture, frame);
  return settled(zoomedAround(zoom, scale, at), picture, frame);
}

/** Adds resistance when a value is dragged beyond `min` or `max`. */
export function resisted(value: number, min: number, max: number): number {
  'worklet';
  const end = Math.min(Math.max(value, min), max);
  return end + (value - end) * 0.4;
}

/** During a pinch, the scale may slightly exceed its limits. */
export const heldScale = (scale: number) => {
  'worklet';
  return resisted(scale, 1, largest);
};

/** The scale after a double tap: the picture fills the frame, and is at least twice its size. */
export function closeUpScale(picture: Size, frame: Size): number {
  'worklet';
  const filling = Math.max(frame.width / picture.width, frame.height / picture.height);
  return Math.min(Math.max(filling, 2), largest);
}

/**
 * The new position of a zoomed picture while it is dragged. A drag only changes the page if it starts with the
 * picture at its edge. `beyond` is the distance past that edge. This way nobody leaves a picture by accident while
 * looking around in it.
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
