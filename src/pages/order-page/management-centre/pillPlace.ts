/** So far the list has to be scrolled before the pill moves again. */
const SCROLL_DISTANCE = 30;

type Scrolling = {
  offset: number;
  previous: number | null;
  /** Where the pill has last moved. */
  last: number;
  /** Beyond it the list only bounces. */
  max: number;
  isInCenter: boolean;
};

/**
 * Where the pill is to go while the order's list is scrolled: out of the way on the way down, back to the centre on the way
 * up. Null if it stays.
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
