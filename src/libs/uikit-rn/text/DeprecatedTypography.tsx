import type { TextStyle } from 'react-native';
import { type BodySize, TOKENS } from '../tokens';
import { LaidOutText } from './LaidOutText';
import { type KitTextProps, useTextProps } from './useTextProps';

const { body, weights } = TOKENS.deprecatedFonts;

export type DeprecatedTypographyProps = KitTextProps & { size?: BodySize; semibold?: boolean };

const fonts: Record<string, TextStyle> = {};
const fontOf = (size: BodySize, weight: 'regular' | 'semibold') =>
  (fonts[size + weight] ??= { ...body[size], fontWeight: weights[weight] });

/** Body text. */
export function DeprecatedTypography({ size = 'm', semibold = false, ...props }: DeprecatedTypographyProps) {
  const font = fontOf(size, semibold ? 'semibold' : 'regular');
  return <LaidOutText {...useTextProps({ font, ...props })} />;
}
