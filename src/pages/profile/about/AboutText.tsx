import type { ComponentProps } from 'react';
import { DeprecatedTypography } from '@libs/uikit-rn';

/**
 * The specialist's description. The measured text and the visible one must have the same style, or they wrap
 * differently.
 */
export const AboutText = (props: Omit<ComponentProps<typeof DeprecatedTypography>, 'size' | 'color'>) => (
  <DeprecatedTypography {...props} size="m" color="g500" parseEmoji />
);
