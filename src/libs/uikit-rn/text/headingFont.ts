import { type HeadingSize, TOKENS } from '../tokens';

const { heading, weights } = TOKENS.deprecatedFonts;

/** The smallest heading looks like the title of a button. */
export const headingFont = (size: HeadingSize) => ({
  ...heading[size],
  fontWeight: size === 'xs' ? weights.semibold : weights.bold,
});
