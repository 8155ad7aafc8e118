import { StyleSheet } from 'react-native';

export const BOTTOM_SHEET_BORDER_RADIUS = 28;
export const BOTTOM_SHEET_HANDLE_HEIGHT = 40;

/**
 * Draws the handle on top of the content, which then receives its touches. The height of such a handle isn't part
 * of the sheet's height.
 */
export const bottomSheetHandleStyles = StyleSheet.create({
  absolute: { position: 'absolute', width: '100%', pointerEvents: 'none' },
});
