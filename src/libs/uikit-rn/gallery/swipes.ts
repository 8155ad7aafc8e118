/** In seconds. The result of a swipe depends on where the picture would be this long after it is released. */
const foresight = 0.3;

/**
 * The page shown after a swipe, at most one further. `position` is in pages, and `velocity` in pages per second.
 */
export function pageAfterSwipe(from: number, position: number, velocity: number, lastPage: number): number {
  'worklet';
  const aim = position + velocity * foresight;
  const page = Math.abs(aim - from) > 0.5 ? from + Math.sign(aim - from) : from;
  return Math.min(Math.max(page, 0), lastPage);
}

/** How far a picture has been dragged out of the gallery, from 0 (in place) to 1. */
export function pullProgress(distance: number, height: number): number {
  'worklet';
  return distance > 0 ? Math.min((2 * distance) / height, 1) : 0;
}

/** Whether releasing the picture closes the gallery. A flick back up keeps it open. */
export function leavesGallery(distance: number, velocity: number, height: number): boolean {
  'worklet';
  return velocity >= 0 && distance + velocity * foresight > height / 5;
}
