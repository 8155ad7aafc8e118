import {
  MICRO_BOTTOM_SHEET_HANDLE_HEIGHT,
  useFullScreenBottomSheetHeightWithWindowInsets,
} from '@libs/uikit-rn';

/** The height of a full-screen sheet below its handle. */
export const useReviewsSheetHeight = () =>
  useFullScreenBottomSheetHeightWithWindowInsets() - MICRO_BOTTOM_SHEET_HANDLE_HEIGHT;
