import { estimateWidth } from './characterWidths';
import type { MeasuredFont } from './measuredFont';

/** The default fonts of react-native-web. */
const family = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';
let canvas: CanvasRenderingContext2D | null | undefined;

/** The width of a text on a single line in this browser. */
export function measureText(text: string, { fontSize, letterSpacing, fontWeight }: MeasuredFont): number {
  canvas ??= document.createElement('canvas').getContext('2d');
  const spacing = text.length * letterSpacing;
  if (!canvas) return estimateWidth(text) * fontSize + spacing;
  canvas.font = `${fontWeight} ${fontSize}px ${family}`;
  return canvas.measureText(text).width + spacing;
}
