import { StyleSheet } from 'react-native';

export const BOTTOM_SHEET_BORDER_RADIUS = 28;
export const BOTTOM_SHEET_HANDLE_HEIGHT = 40;

/** Lays the handle over the top of the content, which then takes the touches: the sheet knows no height of such a handle. */
export const bottomSheetHandleStyles = StyleSheet.create({
  absolute: { position: 'absolute', width: '100%', pointerEvents: 'none' },
});
