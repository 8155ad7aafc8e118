import { type HeadingSize, TOKENS } from '../tokens';
import { KitText, type KitTextProps } from './KitText';
import { headingWeight } from './headingWeight';

export type DeprecatedHeadingProps = KitTextProps & { size?: HeadingSize };

/** A heading: each of its lines is exactly as high as the `lineHeight` of its size. */
export function DeprecatedHeading({ size = 'm', ...props }: DeprecatedHeadingProps) {
  const font = { ...TOKENS.deprecatedFonts.heading[size], fontWeight: headingWeight(size) };
  // The smallest ones are titles of rows and buttons, which would only be in the way of those who jump by headings.
  const role = size === 'xs' || props.onPress ? undefined : 'heading';
  return <KitText role={role} font={font} {...props} />;
}
