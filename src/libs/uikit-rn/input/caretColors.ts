import { type ColorValue, Platform } from 'react-native';
import { changeRgbaAlpha } from '../tokens';

/** Android would lay the colour of the caret over selected text as well, and nobody could read it. */
export const caretColors = (color: ColorValue) =>
  Platform.OS === 'android' && typeof color === 'string'
    ? { cursorColor: color, selectionHandleColor: color, selectionColor: changeRgbaAlpha(color, 0.3) }
    : { selectionColor: color };
