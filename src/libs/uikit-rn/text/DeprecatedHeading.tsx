import type { HeadingSize } from '../tokens';
import { headingFont } from './headingFont';
import { LaidOutText } from './LaidOutText';
import { type KitTextProps, useTextProps } from './useTextProps';

export type DeprecatedHeadingProps = KitTextProps & { size?: HeadingSize };

/** A heading. Each line has exactly the `lineHeight` of the size. */
export function DeprecatedHeading({ size = 'm', ...props }: DeprecatedHeadingProps) {
  // The smallest size is for the titles of rows and buttons. As headings, they would slow down people whose screen
  // reader jumps from heading to heading.
  const role = size === 'xs' || props.onPress ? undefined : 'heading';
  return <LaidOutText {...useTextProps({ role, font: headingFont(size), ...props })} />;
}
