import { estimateWidth } from './characterWidths';
import type { MeasuredFont } from './measuredFont';

/**
 * The width of a text on a single line. React Native only reports this after drawing, which is too late for
 * choosing a size.
 */
export const measureText = (text: string, { fontSize, letterSpacing }: MeasuredFont): number =>
  estimateWidth(text) * fontSize + text.length * letterSpacing;
