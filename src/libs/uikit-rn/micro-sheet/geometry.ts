// The sheet's geometry, for the UI thread. Its offset is how far it is pushed down, from 0 (open) to its full
// height (closed).

export const MICRO_BOTTOM_SHEET_HANDLE_HEIGHT = 40;
export const MICRO_BOTTOM_SHEET_BORDER_RADIUS = 28;

export type MicroBottomSheetState = 'CLOSED' | 'CLOSING' | 'EXTENDED' | 'OPENED';

export function getSheetState(offset: number, height: number): MicroBottomSheetState {
  'worklet';
  if (offset >= height) return 'CLOSED';
  if (offset > 0) return 'CLOSING';
  return offset === 0 ? 'EXTENDED' : 'OPENED';
}

type Drag = {
  /** The sheet's offset when the drag started. */
  startY: number;
  /** The list's scroll offset when the drag started. The list scrolls back first, and then the sheet moves. */
  startScroll: number;
  translationY: number;
};

export function getDraggedOffset({ startY, startScroll, translationY }: Drag): number {
  'worklet';
  // The list doesn't scroll unless the sheet is fully open.
  const takenByList = startY > 0 ? 0 : startScroll;
  return Math.max(0, startY + translationY - takenByList);
}

type Release = { offset: number; height: number; velocityY: number; translationY: number };

export function closesOnRelease({ offset, height, velocityY, translationY }: Release): boolean {
  'worklet';
  return offset + velocityY > height / 2 && (velocityY !== 0 || translationY !== 0);
}

const DARKEST = 0.8;

export function getOverlayOpacity(offset: number, height: number): number {
  'worklet';
  if (height === 0) return 0;
  return DARKEST * Math.min(1, Math.max(0, 1 - offset / height));
}

type Place = { offset: number; contentHeight: number; handleHeight: number; screenHeight: number };

/** The distance between the top of the screen and the sheet. */
export function getSheetTop({ offset, contentHeight, handleHeight, screenHeight }: Place): number {
  'worklet';
  if (contentHeight === 0) return screenHeight;
  return screenHeight + (contentHeight + handleHeight) * (offset / contentHeight - 1);
}
