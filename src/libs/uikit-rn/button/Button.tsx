import { type Ref, useContext } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useThrottledCallback } from '@core/hooks';
import { Loader } from '../loader/Loader';
import { useTheme } from '../theme';
import { hitSlopFor } from '../touch/touchTarget';
import { ButtonRow, type ButtonRowProps } from './ButtonRow';
import { ButtonsInRowContext } from './buttonsInRow';
import { type ButtonSize, ButtonSizes, Paddings } from './ButtonSizes';
import { FeedbackBackdrop, useFeedbackAnimation } from './feedback';
import { getTextColorByBackgroundColor } from './textColor';

export type ButtonProps = Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled'> &
  Omit<ButtonRowProps, 'style'> & {
    ref?: Ref<View>;
    size?: ButtonSize;
    disabled?: boolean;
    /**
     * Covers the title with a loader. The button can still be pressed: also set `disabled` if a second press would
     * do harm.
     */
    loading?: boolean;
    onPress?: (event: GestureResponderEvent) => void;
    /** Accepts every press, even the second one of a double tap. */
    noThrottle?: boolean;
    throttleTime?: number;
    style?: StyleProp<ViewStyle>;
  };

export function Button({
  children,
  size = 'm',
  color,
  fullWidth = false,
  disabled = false,
  iconOnly = false,
  subtitle,
  leading,
  trailing,
  loading = false,
  onPress,
  noThrottle = false,
  throttleTime = 300,
  titleNumberOfLines,
  titleEllipsizeMode,
  onPressIn,
  onPressOut,
  style,
  ...props
}: ButtonProps) {
  const { colors, radii } = useTheme();
  const isInRow = useContext(ButtonsInRowContext);
  const { opacity, animate } = useFeedbackAnimation();
  const throttledPress = useThrottledCallback(
    (event: GestureResponderEvent) => onPress?.(event),
    throttleTime,
  );

  const { height, radius } = ButtonSizes[size];
  const backgroundColor = color && colors[color];
  return (
    <Pressable
      testID="uiButton"
      role="button"
      aria-busy={loading}
      disabled={disabled}
      hitSlop={hitSlopFor(height)}
      onPress={noThrottle ? onPress : throttledPress}
      onPressIn={(event) => {
        animate(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        animate(false);
        onPressOut?.(event);
      }}
      {...props}
      style={[
        styles.button,
        { height, borderRadius: radii[radius], backgroundColor },
        disabled && styles.disabled,
        iconOnly ? { width: height, alignItems: 'center' } : { paddingHorizontal: Paddings[size] },
        // Left out if the button has its own `flex`, which this would override.
        isInRow && !iconOnly && !StyleSheet.flatten(style)?.flex && styles.inRow,
        style,
      ]}
    >
      <FeedbackBackdrop testID="uiButtonBackdrop" color={color} style={opacity && { opacity }} />
      <ButtonRow
        color={color}
        iconOnly={iconOnly}
        fullWidth={fullWidth}
        leading={leading}
        trailing={trailing}
        subtitle={subtitle}
        titleNumberOfLines={titleNumberOfLines}
        titleEllipsizeMode={titleEllipsizeMode}
      >
        {children}
      </ButtonRow>
      {loading && (
        <View aria-hidden testID="uiButtonLoader" style={[styles.loader, { backgroundColor }]}>
          <Loader color={getTextColorByBackgroundColor({ color })} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', overflow: 'hidden', borderCurve: 'continuous' },
  disabled: { opacity: 0.5 },
  inRow: { flexGrow: 1, flexShrink: 1 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
