export { createMicroBottomSheetScrollableComponent } from './createMicroBottomSheetScrollableComponent';
export { MICRO_BOTTOM_SHEET_BORDER_RADIUS, MICRO_BOTTOM_SHEET_HANDLE_HEIGHT } from './geometry';
export { MicroBottomSheet } from './MicroBottomSheet';
