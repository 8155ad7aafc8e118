import type { ReactNode, Ref } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { BodySize, ColorToken } from '../tokens';
import { touchTarget } from '../touch/touchTarget';
import { DeprecatedTypography } from './DeprecatedTypography';

export type TextRowProps = Omit<ViewProps, 'style' | 'children' | 'onBlur' | 'onFocus'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  size?: BodySize;
  color?: ColorToken;
  semibold?: boolean;
  numberOfLines?: number;
  subtitle?: ReactNode;
  subtitleNumberOfLines?: number;
  leading?: ReactNode;
  trailing?: ReactNode;
  /** "flex-start" aligns `leading` and `trailing` with the top of a long text. */
  verticalAlign?: 'flex-start' | 'center' | 'flex-end';
  /** Aligns the row's content with its end. */
  alignRight?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  suppressHighlighting?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text with optional elements before it, below it and at the end of the row. */
export function TextRow({
  children,
  size = 'm',
  color,
  semibold,
  numberOfLines,
  subtitle,
  subtitleNumberOfLines,
  leading,
  trailing,
  verticalAlign = 'center',
  alignRight = false,
  onPress,
  disabled = false,
  suppressHighlighting,
  style,
  ...props
}: TextRowProps) {
  const styles = useStyleSheet(sheet);
  const row = [
    styles.row,
    { alignItems: verticalAlign },
    alignRight && styles.alignRight,
    disabled && styles.disabled,
    style,
  ];
  const content = (
    <>
      {leading && <View style={styles.leading}>{leading}</View>}
      <View style={[styles.texts, !alignRight && styles.wide]}>
        <DeprecatedTypography
          size={size}
          color={color}
          semibold={semibold}
          numberOfLines={numberOfLines}
          suppressHighlighting={suppressHighlighting}
        >
          {children}
        </DeprecatedTypography>
        {subtitle != null && subtitle !== '' && (
          <DeprecatedTypography size="s" color="g400" numberOfLines={subtitleNumberOfLines}>
            {subtitle}
          </DeprecatedTypography>
        )}
      </View>
      {trailing && <View style={styles.trailing}>{trailing}</View>}
    </>
  );
  if (!onPress)
    return (
      <View {...props} style={row}>
        {content}
      </View>
    );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...props}
      disabled={disabled}
      onPress={onPress}
      style={[styles.pressable, row]}
    >
      {content}
    </TouchableOpacity>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', paddingVertical: spaces[2] },
  pressable: { minHeight: touchTarget },
  alignRight: { justifyContent: 'flex-end' },
  disabled: { opacity: 0.5 },
  // Not "flex: 1", because in a parent that is only as wide as the row, the text would have no width.
  texts: { flexShrink: 1 },
  wide: { flexGrow: 1 },
  leading: { marginRight: spaces[3] },
  trailing: { marginLeft: spaces[3] },
}));
