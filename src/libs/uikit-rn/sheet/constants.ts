import { StyleSheet } from 'react-native';

export const BOTTOM_SHEET_BORDER_RADIUS = 28;
export const BOTTOM_SHEET_HANDLE_HEIGHT = 40;

/**
 * Draws the handle over the content, which then gets its touches. The sheet does not count the height of such a
 * handle.
 */
export const bottomSheetHandleStyles = StyleSheet.create({
  absolute: { position: 'absolute', width: '100%', pointerEvents: 'none' },
});
