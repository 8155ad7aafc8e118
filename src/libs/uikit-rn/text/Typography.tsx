import { useTheme } from '../theme';
import type { FontToken } from '../tokens';
import { LaidOutText } from './LaidOutText';
import { type KitTextProps, useTextProps } from './useTextProps';

type TypographyProps = KitTextProps & { font?: FontToken };

/** Text in one of the design's fonts. */
export function Typography({ font = 'BodyM', ...props }: TypographyProps) {
  return <LaidOutText {...useTextProps({ font: useTheme().fonts[font], ...props })} />;
}
