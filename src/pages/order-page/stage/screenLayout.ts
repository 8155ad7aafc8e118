import { HEADER_MASK_HEIGHT, STATUS_HEIGHT } from '@widgets/order-card';

/** The height of an order's header without its title and status. */
const FIXED_HEADER_HEIGHT = 133;
const MIN_HEIGHT_THRESHOLD_OFFSET = 5;

/** The header's height before it has been measured, estimated from the title's height on the previous screen. */
export const expectedHeaderHeight = (titleHeight: number | undefined, safeHeaderHeight: number): number =>
  titleHeight ? titleHeight + FIXED_HEADER_HEIGHT + STATUS_HEIGHT + safeHeaderHeight : 0;

type Measured = {
  /** Includes the part behind the content, and `raise`. */
  headerHeight: number;
  /** How far below its final position the content starts. */
  raise: number;
};

/** The position where the content starts. */
export function scrollListTopOffset({ headerHeight, raise }: Measured): number {
  'worklet';
  return headerHeight - HEADER_MASK_HEIGHT - raise;
}

/** The same while the content is rising. */
export function totalHeight(measured: Measured, translateY: number): number {
  'worklet';
  return scrollListTopOffset(measured) + translateY - MIN_HEIGHT_THRESHOLD_OFFSET;
}

/** `containerHeight` is 0 until it has been measured. */
export function containerHeightWithoutHeader(
  { headerHeight, raise }: Measured,
  containerHeight: number,
  windowHeight: number,
): number {
  'worklet';
  return (containerHeight || windowHeight) - headerHeight + raise;
}
