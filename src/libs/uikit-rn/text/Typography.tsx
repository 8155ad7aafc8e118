import { useTheme } from '../theme';
import type { FontToken } from '../tokens';
import { KitText, type KitTextProps } from './KitText';

type TypographyProps = KitTextProps & { font?: FontToken };

/** Text in one of the design's fonts. */
export function Typography({ font = 'BodyM', ...props }: TypographyProps) {
  return <KitText font={useTheme().fonts[font]} {...props} />;
}
