import { type HeadingSize, TOKENS } from '../tokens';

const { heading, weights } = TOKENS.deprecatedFonts;

type HeadingFont = (typeof heading)[HeadingSize] & { fontWeight: (typeof weights)[keyof typeof weights] };
const fonts: Partial<Record<HeadingSize, HeadingFont>> = {};

/** The smallest heading looks like the title of a button. */
export const headingFont = (size: HeadingSize): HeadingFont =>
  (fonts[size] ??= { ...heading[size], fontWeight: size === 'xs' ? weights.semibold : weights.bold });
