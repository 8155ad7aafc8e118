import {
  MICRO_BOTTOM_SHEET_HANDLE_HEIGHT,
  useFullScreenBottomSheetHeightWithWindowInsets,
} from '@libs/uikit-rn';

/** The height of what is under the handle of a sheet that fills the screen. */
export const useReviewsSheetHeight = () =>
  useFullScreenBottomSheetHeightWithWindowInsets() - MICRO_BOTTOM_SHEET_HANDLE_HEIGHT;
