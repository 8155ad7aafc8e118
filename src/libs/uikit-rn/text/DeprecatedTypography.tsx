import { type BodySize, TOKENS } from '../tokens';
import { LaidOutText } from './LaidOutText';
import { type KitTextProps, useTextProps } from './useTextProps';

const { body, weights } = TOKENS.deprecatedFonts;

export type DeprecatedTypographyProps = KitTextProps & { size?: BodySize; semibold?: boolean };

/** Body text. */
export function DeprecatedTypography({ size = 'm', semibold = false, ...props }: DeprecatedTypographyProps) {
  const font = { ...body[size], fontWeight: semibold ? weights.semibold : weights.regular };
  return <LaidOutText {...useTextProps({ font, ...props })} />;
}
