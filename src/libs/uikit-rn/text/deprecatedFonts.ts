import { Platform, type TextStyle } from 'react-native';
import { type BodySize, TOKENS } from '../tokens';

const { body, weights } = TOKENS.deprecatedFonts;

/** The names of the system's own font. */
export const DEPRECATED_FONTS = { ios: ['System'], android: ['sans-serif'] };
const fontFamily = Platform.OS === 'android' ? 'sans-serif' : 'System';
export const deprecatedHeadingFontFamily = fontFamily;

/** For texts drawn outside the kit. */
export const deprecatedFontStyleNative = () => ({ fontFamily, fontWeight: weights.regular });

/** The same, as CSS. */
export const deprecatedFontStyle = () => `font-family: ${fontFamily}; font-weight: ${weights.regular};`;

export const deprecatedTypographyStyle = (size: BodySize = 'm'): TextStyle => ({
  ...deprecatedFontStyleNative(),
  ...body[size],
});
