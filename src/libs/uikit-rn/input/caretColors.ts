import { type ColorValue, Platform } from 'react-native';
import { changeRgbaAlpha } from '../tokens';

/** Android also draws `selectionColor` over selected text, which would be unreadable unless it is translucent. */
export const caretColors = (color: ColorValue) =>
  Platform.OS === 'android' && typeof color === 'string'
    ? { cursorColor: color, selectionHandleColor: color, selectionColor: changeRgbaAlpha(color, 0.3) }
    : { selectionColor: color };
