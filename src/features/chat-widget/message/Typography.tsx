import type { ComponentProps } from 'react';
import { DeprecatedTypography } from '@libs/uikit-rn';
import { useOptions } from '../options/useOptions';

/** The chat's text. The screen that opens the chat decides whether it scales with the phone's font size. */
export function Typography(props: ComponentProps<typeof DeprecatedTypography>) {
  return <DeprecatedTypography allowFontScaling={useOptions().layout.allowFontScaling} {...props} />;
}
