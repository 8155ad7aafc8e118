import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { ColorToken } from '../tokens';
import { DeprecatedTypography } from './DeprecatedTypography';

export type SmallTextRowProps = Omit<ViewProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  /** What screen readers say instead of the text, because they don't see the icon. */
  'aria-label'?: string;
  children?: ReactNode;
  size?: 's' | 'm';
  color?: ColorToken;
  semibold?: boolean;
  numberOfLines?: number;
  leading?: ReactNode;
  trailing?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** An icon with a short text directly next to it, such as a star and a number. */
export function SmallTextRow({
  children,
  size = 'm',
  color,
  semibold,
  numberOfLines,
  leading,
  trailing,
  style,
  'aria-label': name,
  ...props
}: SmallTextRowProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View {...props} style={[styles.row, style]}>
      {leading}
      <DeprecatedTypography
        aria-label={name}
        size={size}
        color={color}
        semibold={semibold}
        numberOfLines={numberOfLines}
        style={styles.text}
      >
        {children}
      </DeprecatedTypography>
      {trailing}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[1] },
  text: { flexShrink: 1 },
}));
