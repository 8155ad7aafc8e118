import { estimateWidth } from './characterWidths';
import type { MeasuredFont } from './measuredFont';

/** The width of a text on one line. React Native reports it only after drawing, too late for choosing a size. */
export const measureText = (text: string, { fontSize, letterSpacing }: MeasuredFont): number =>
  estimateWidth(text) * fontSize + text.length * letterSpacing;
