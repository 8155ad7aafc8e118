import type { ComponentType, ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { DeprecatedHeading, DeprecatedTypography, TOKENS } from '@libs/uikit-rn';
import type { EmptyStateProps } from '../core';

type StateLayoutProps = Partial<EmptyStateProps> & {
  /** A drawing, hidden to make room for the keyboard. */
  Icon?: ComponentType<{ color: ColorValue }>;
  children?: ReactNode;
};

/** The layout of views shown instead of a chat's messages. */
export const StateLayout = ({
  allowFontScaling,
  keyboardVisible,
  Icon,
  title,
  message,
  style,
  children,
}: StateLayoutProps) => (
  <View style={[styles.area, style]}>
    {Icon && !keyboardVisible && (
      <View style={styles.icon}>
        <Icon color={TOKENS.colors.g500} />
      </View>
    )}
    {title && (
      <DeprecatedHeading color="g500" size="s" allowFontScaling={allowFontScaling} style={styles.title}>
        {title}
      </DeprecatedHeading>
    )}
    {message && (
      <DeprecatedTypography color="g450" size="l" allowFontScaling={allowFontScaling} style={styles.message}>
        {message}
      </DeprecatedTypography>
    )}
    {children}
  </View>
);

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spaces[4] },
  icon: { width: '45%', maxWidth: 240, aspectRatio: 1, marginBottom: spaces[4] },
  title: { textAlign: 'center', marginBottom: spaces[2] },
  message: { textAlign: 'center', marginBottom: spaces[6] },
});
