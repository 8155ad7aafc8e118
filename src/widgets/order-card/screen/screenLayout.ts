import { HEADER_MASK_HEIGHT, STATUS_HEIGHT } from '../layout';

/** The rest of an order's header, without its title and status. */
const FIXED_HEADER_HEIGHT = 133;
const MIN_HEIGHT_THRESHOLD_OFFSET = 5;

/** Before the header was measured: as high as the title that the screen before has measured makes it. */
export const expectedHeaderHeight = (titleHeight: number | undefined, safeHeaderHeight: number): number =>
  titleHeight ? titleHeight + FIXED_HEADER_HEIGHT + STATUS_HEIGHT + safeHeaderHeight : 0;

type Measured = {
  /** With the end that is behind the content, and `raise`. */
  headerHeight: number;
  /** How far the content begins below its place. */
  raise: number;
};

/** Where the content begins. */
export function scrollListTopOffset({ headerHeight, raise }: Measured): number {
  'worklet';
  return headerHeight - HEADER_MASK_HEIGHT - raise;
}

/** The same while the content rises. */
export function totalHeight(measured: Measured, translateY: number): number {
  'worklet';
  return scrollListTopOffset(measured) + translateY - MIN_HEIGHT_THRESHOLD_OFFSET;
}

/** `containerHeight` is 0 until it was measured. */
export function containerHeightWithoutHeader(
  { headerHeight, raise }: Measured,
  containerHeight: number,
  windowHeight: number,
): number {
  'worklet';
  return (containerHeight || windowHeight) - headerHeight + raise;
}
