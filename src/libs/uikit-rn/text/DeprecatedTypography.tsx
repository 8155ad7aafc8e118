import { type BodySize, TOKENS } from '../tokens';
import { KitText, type KitTextProps } from './KitText';

const { body, weights } = TOKENS.deprecatedFonts;

export type DeprecatedTypographyProps = KitTextProps & { size?: BodySize; semibold?: boolean };

/** Body text. */
export function DeprecatedTypography({ size = 'm', semibold = false, ...props }: DeprecatedTypographyProps) {
  const font = { ...body[size], fontWeight: semibold ? weights.semibold : weights.regular };
  return <KitText font={font} {...props} />;
}
