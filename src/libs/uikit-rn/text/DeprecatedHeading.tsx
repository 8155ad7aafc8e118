import type { HeadingSize } from '../tokens';
import { KitText, type KitTextProps } from './KitText';
import { headingFont } from './headingFont';

export type DeprecatedHeadingProps = KitTextProps & { size?: HeadingSize };

/** A heading. Each line has exactly the `lineHeight` of the size. */
export function DeprecatedHeading({ size = 'm', ...props }: DeprecatedHeadingProps) {
  // The smallest size is for titles of rows and buttons. As headings they would slow down people whose screen reader
  // jumps from heading to heading.
  const role = size === 'xs' || props.onPress ? undefined : 'heading';
  return <KitText role={role} font={headingFont(size)} {...props} />;
}
