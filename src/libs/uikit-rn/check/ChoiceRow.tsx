import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { TOKENS } from '../tokens';
import { hitSlopFor } from '../touch/touchTarget';

export type ChoiceRowProps = Omit<PressableProps, 'children' | 'style' | 'role' | 'onPress' | 'disabled'> & {
  ref?: Ref<View>;
  checked?: boolean;
  label?: string;
  /** "start" places the label before the control. */
  labelPosition?: 'start' | 'end';
  labelStyle?: StyleProp<ViewStyle>;
  fullWidth?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Parts = {
  role: 'checkbox' | 'radio' | 'switch';
  control: ReactNode;
  subtitle?: string;
  count?: number;
  /** Highlights a checked row with semibold text and, unless `tinted` is false, a tinted background. */
  withBackground?: boolean;
  tinted?: boolean;
  onPress: () => void;
};

/** The height of a row whose label fits on one line. */
const minRowHeight = 40;

/** A control with its label. Both can be pressed. */
export function ChoiceRow({
  control,
  checked = false,
  label,
  labelPosition = 'end',
  labelStyle,
  subtitle,
  count,
  withBackground = false,
  tinted = true,
  fullWidth = false,
  disabled = false,
  style,
  ...pressable
}: ChoiceRowProps & Parts) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const padding = paddingOf(labelStyle);
  return (
    <Pressable
      hitSlop={label ? hitSlopFor(minRowHeight) : spaces[2]}
      {...pressable}
      aria-checked={checked}
      disabled={disabled}
      style={[
        styles.row,
        labelPosition === 'start' && styles.labelFirst,
        fullWidth && styles.wide,
        !padding.x && styles.apart,
        disabled && styles.disabled,
        style,
      ]}
    >
      {({ pressed }) => (
        <>
          {withBackground && tinted && label && (
            <Animated.View
              style={[
                styles.background,
                moving.background,
                backgroundEdges(padding),
                checked && moving.shown,
              ]}
            />
          )}
          <Animated.View style={[moving.control, { marginHorizontal: padding.x }, pressed && moving.pressed]}>
            {control}
          </Animated.View>
          {label && (
            <View style={[styles.label, fullWidth && styles.wideLabel, labelStyle]}>
              <View style={styles.texts}>
                <Typography font={withBackground && checked ? 'BodyLSemiBold' : 'BodyL'}>
                  {label}
                  {count !== undefined && <Typography font="BodyL" color="g400">{`  ${count}`}</Typography>}
                </Typography>
                {subtitle && (
                  <Typography font="BodyS" color="g450">
                    {subtitle}
                  </Typography>
                )}
              </View>
            </View>
          )}
        </>
      )}
    </Pressable>
  );
}

type Padding = { x: number; y: number };

function paddingOf(labelStyle: StyleProp<ViewStyle>): Padding {
  const {
    padding = 0,
    paddingHorizontal = padding,
    paddingVertical = padding,
  } = StyleSheet.flatten(labelStyle) ?? {};
  return { x: Number(paddingHorizontal), y: Number(paddingVertical) };
}

/** How far the background extends beyond the text, whatever padding the label has. */
const backgroundReach = TOKENS.spaces[4];
const backgroundEdges = ({ x, y }: Padding): ViewStyle => ({
  left: x - backgroundReach,
  right: x - backgroundReach,
  top: y - backgroundReach,
  bottom: y - backgroundReach,
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  labelFirst: { flexDirection: 'row-reverse' },
  wide: { alignSelf: 'stretch' },
  /** Used when the label has no padding to separate it from the control. */
  apart: { gap: spaces[3] },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
  wideLabel: { flexGrow: 1 },
  texts: { minHeight: minRowHeight, justifyContent: 'center', gap: spaces[1] },
  background: {
    position: 'absolute',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g280,
  },
}));
const moving = css.create({
  background: { opacity: 0, transitionProperty: 'opacity', transitionDuration: 150 },
  shown: { opacity: 1 },
  control: { transform: [{ scale: 1 }], transitionProperty: 'transform', transitionDuration: 100 },
  pressed: { transform: [{ scale: 0.9 }] },
});
