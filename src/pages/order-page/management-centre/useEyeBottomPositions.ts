import { useWindowInsets } from '@libs/uikit-rn';
import { CONTENT_MARGIN } from './constants';

/** The pill ends this much above the labels of the open card's actions. */
export const EYE_ABOVE_LABELS = 12;

/** The distance of the pill from the lower edge of the window. */
export function useEyeBottomPositions(): number {
  const { bottom, additionalBottom } = useWindowInsets();
  return Math.max(bottom + additionalBottom, CONTENT_MARGIN) + EYE_ABOVE_LABELS;
}
