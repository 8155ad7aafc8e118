import { Platform } from 'react-native';
import { getInputParamsBySize, useWindowInsets } from '@libs/uikit-rn';

export const HEADER_ROW_HEIGHT = 72;
/** The height of most rows on the first screen. Nothing beyond it is drawn at first. */
export const ORDER_ROW_HEIGHT = 190;

export function useMainScreenHeaderInsets() {
  const { top: topInset } = useWindowInsets();
  return { height: HEADER_ROW_HEIGHT + topInset, topInset };
}

// The bar with a search field that slides in once the list's own field has scrolled out of sight.
export const FLOATING_PADDING = 24;
export const FLOATING_BOTTOM_PADDING = 12;
export const FLOATING_TOP_PADDING = Platform.OS === 'android' ? 12 : 0;

export function getFloatingInputHeight(): number {
  const { lineHeight, paddingTop, paddingBottom } = getInputParamsBySize('base');
  return lineHeight + paddingTop + paddingBottom;
}

export function useMainScreenFloatingInputHeight() {
  const { top } = useWindowInsets();
  const floatingInputHeight = getFloatingInputHeight();
  const paddingTop = top + FLOATING_TOP_PADDING;
  return {
    floatingInputHeight,
    /** Includes the line below the bar. */
    height: floatingInputHeight + paddingTop + FLOATING_BOTTOM_PADDING + 1,
    paddingTop,
    paddingBottom: FLOATING_BOTTOM_PADDING,
  };
}
