import { TOKENS } from '../tokens';

const { body } = TOKENS.deprecatedFonts;

/** "small" is the chat's input: lower, and without a ring. */
export type InputSize = 'base' | 'small';

const sizes = {
  base: { height: 60, font: body.l },
  small: { height: 48, font: body.m },
};

/**
 * The ring around a field. It always exists, in the field's colour, so that nothing moves when it becomes visible.
 */
export const ringWidth = 2;

/** The dimensions of a field with one line. Together they add up to its height. */
export function getInputParamsBySize(size: InputSize = 'base') {
  const { height, font } = sizes[size];
  const padding = (height - font.lineHeight) / 2;
  return { lineHeight: font.lineHeight, paddingTop: padding, paddingBottom: padding };
}

/** The height without the ring. */
export const getInnerHeight = (size: InputSize, lines = 1) =>
  sizes[size].height - 2 * ringWidth + (lines - 1) * sizes[size].font.lineHeight;
