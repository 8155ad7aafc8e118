/** Seconds. What a swipe does depends on where the picture would be this long after its release. */
const foresight = 0.3;

/** The page that a swipe leads to, at most one further. `position` is in pages, `velocity` in pages a second. */
export function pageAfterSwipe(from: number, position: number, velocity: number, lastPage: number): number {
  'worklet';
  const aim = position + velocity * foresight;
  const page = Math.abs(aim - from) > 0.5 ? from + Math.sign(aim - from) : from;
  return Math.min(Math.max(page, 0), lastPage);
}

/** How far a picture has been pulled out of the gallery: from 0, in its place, to 1. */
export function pullProgress(distance: number, height: number): number {
  'worklet';
  return distance > 0 ? Math.min((2 * distance) / height, 1) : 0;
}

/** Whether a picture that is let go leaves the gallery. A flick back up keeps it. */
export function leavesGallery(distance: number, velocity: number, height: number): boolean {
  'worklet';
  return velocity >= 0 && distance + velocity * foresight > height / 5;
}
