import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';

/** Covers content that is reloading, and blocks touches on it. */
export const WhiteOverlay = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyleSheet(sheet).veil, style]} />
);

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    backgroundColor: colors.g100,
    opacity: 0.5,
  },
}));
