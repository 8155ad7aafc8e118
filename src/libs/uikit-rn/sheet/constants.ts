import { StyleSheet } from 'react-native';

export const BOTTOM_SHEET_BORDER_RADIUS = 28;
export const BOTTOM_SHEET_HANDLE_HEIGHT = 40;

/** Lays the handle over the top of the content. */
export const bottomSheetHandleStyles = StyleSheet.create({
  absolute: { position: 'absolute', width: '100%' },
});
