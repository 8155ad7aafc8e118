import { type ColorValue, Platform } from 'react-native';
import { changeRgbaAlpha } from '../tokens';

/**
 * Android also draws `selectionColor` on top of selected text, which must stay readable, so the colour is
 * translucent there.
 */
export const caretColors = (color: ColorValue) =>
  Platform.OS === 'android' && typeof color === 'string'
    ? { cursorColor: color, selectionHandleColor: color, selectionColor: changeRgbaAlpha(color, 0.3) }
    : { selectionColor: color };
