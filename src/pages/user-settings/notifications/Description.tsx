import type { ComponentProps } from 'react';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';

/** Explains a group of notifications, below its heading. */
export const Description = ({ style, ...props }: ComponentProps<typeof Typography>) => (
  <Typography font="BodyM" color="g450" {...props} style={[useStyleSheet(sheet).description, style]} />
);

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  description: { marginTop: spaces[1], marginBottom: spaces[4] },
}));
