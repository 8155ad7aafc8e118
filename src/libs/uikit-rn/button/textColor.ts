import type { ColorToken } from '../tokens';

const dark = new Set<ColorToken | undefined>(['veltoBrand', 'error100', 'error500', 'g500']);

/** A text colour that is readable on this background. */
export const getTextColorByBackgroundColor = ({ color }: { color?: ColorToken }): ColorToken =>
  dark.has(color) ? 'g100' : 'g500';
