/** How far the list must scroll before the pill moves again. */
const SCROLL_DISTANCE = 30;

type Scrolling = {
  offset: number;
  previous: number | null;
  /** The scroll offset at which the pill last moved. */
  last: number;
  /** Beyond this offset, the list is only bouncing. */
  max: number;
  isInCenter: boolean;
};

/**
 * Where to move the pill while the order's list scrolls: aside when scrolling down, and back to the centre when
 * scrolling up. Null if it stays.
 */
export function nextPillPlace({
  offset,
  previous,
  last,
  max,
  isInCenter,
}: Scrolling): 'center' | 'corner' | null {
  'worklet';
  if (previous === null || offset < 0 || offset === previous) return null;
  if (offset !== 0 && Math.abs(offset - last) <= SCROLL_DISTANCE) return null;
  const isToCenter = offset < Math.abs(previous) && offset < max;
  if (isToCenter === isInCenter) return null;
  return isToCenter ? 'center' : 'corner';
}
