import { isScroller } from './isScroller';

export type Rectangle = { x: number; y: number; width: number; height: number };

/** A view's position, and the part of the window in which it can be visible. */
export type Place = { frame: Rectangle; visible: Rectangle };

function overlapOf(one: Rectangle, other: Rectangle): Rectangle {
  const x = Math.max(one.x, other.x);
  const y = Math.max(one.y, other.y);
  const right = Math.min(one.x + one.width, other.x + other.width);
  const bottom = Math.min(one.y + one.height, other.y + other.height);
  return { x, y, width: Math.max(right - x, 0), height: Math.max(bottom - y, 0) };
}

export function isCut({ frame, visible }: Place): boolean {
  const { width, height } = overlapOf(frame, visible);
  return width < frame.width || height < frame.height;
}

/** Measures views relative to the corner of `layer`. */
export function placesIn(layer: Element): (view: Element) => Place {
  const { x, y, width, height } = layer.getBoundingClientRect();
  const frameOf = (view: Element): Rectangle => {
    const rect = view.getBoundingClientRect();
    return { x: rect.x - x, y: rect.y - y, width: rect.width, height: rect.height };
  };
  // Most views share the same ancestors.
  const known = new Map<Element, Rectangle>();
  const visibleIn = (view: Element | null): Rectangle => {
    if (!view) return { x: 0, y: 0, width, height };
    const before = known.get(view);
    if (before) return before;
    const around = visibleIn(view.parentElement);
    const visible = isScroller(view) ? overlapOf(frameOf(view), around) : around;
    known.set(view, visible);
    return visible;
  };
  return (view) => ({ frame: frameOf(view), visible: visibleIn(view.parentElement) });
}
