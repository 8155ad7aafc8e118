import type { ComponentProps } from 'react';
import { DeprecatedTypography } from '@libs/uikit-rn';

/** What a specialist says of themselves. Measured and shown texts must look alike, or they break differently. */
export const AboutText = (props: Omit<ComponentProps<typeof DeprecatedTypography>, 'size' | 'color'>) => (
  <DeprecatedTypography {...props} size="m" color="g500" parseEmoji />
);
