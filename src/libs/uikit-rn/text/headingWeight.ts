import { type HeadingSize, TOKENS } from '../tokens';

const { semibold, bold } = TOKENS.deprecatedFonts.weights;

/** The smallest heading is set like the titles of buttons. */
export const headingWeight = (size: HeadingSize) => (size === 'xs' ? semibold : bold);
