import { cloneElement, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  type ColorValue,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { FeedbackBackdrop, useFeedbackAnimation } from '../button/feedback';
import { SmallTextRow } from '../text/SmallTextRow';
import { TextRow } from '../text/TextRow';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import type { ColorToken } from '../tokens';
import { hitSlopFor } from '../touch/touchTarget';
import { type ChipMode, colorByMode } from './colors';

/** "Default" only ignores presses. "Opacity" also dims the chip. */
export type ChipDisabledMode = 'Default' | 'Opacity';

/** An icon uses the label's colour unless it has its own. */
type ChipAddon = ReactElement<{ color?: ColorValue }> | null;

export type ChipProps = Omit<
  PressableProps,
  'children' | 'style' | 'disabled' | 'onPress' | 'onPressIn' | 'onPressOut'
> & {
  ref?: Ref<View>;
  children?: ReactNode;
  chipMode?: ChipMode;
  isSelected?: boolean;
  invalid?: boolean;
  backgroundColor?: ColorToken;
  /** The colour of the label and the icons. */
  color?: ColorToken;
  size?: 's' | 'm' | 'l';
  fontSize?: 's' | 'm' | 'l';
  semibold?: boolean;
  leading?: ChipAddon;
  trailing?: ChipAddon;
  disabledMode?: ChipDisabledMode;
  /** Receives the current state. The caller decides whether to change it. */
  onChange?: (isSelected: boolean) => void;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<ViewStyle>;
};

/** The height of a chip with one line of text. */
const heights = { s: 28, m: 40, l: 70 };

/** A pill that can be pressed and selected. */
export function Chip({
  children,
  chipMode,
  isSelected = false,
  invalid = false,
  backgroundColor,
  color,
  size = 'm',
  fontSize,
  semibold = false,
  leading,
  trailing,
  disabledMode,
  onChange,
  onPress,
  style,
  textStyle,
  ...props
}: ChipProps) {
  const styles = useStyleSheet(sheet);
  const { colors, opacity } = useTheme();
  const feedback = useFeedbackAnimation();
  const { backgroundColorByMode, textColor } = colorByMode(invalid ? 'Invalid' : chipMode, isSelected);
  const background = backgroundColor ?? backgroundColorByMode;
  const text = color ?? textColor;
  const row = {
    color: text,
    semibold,
    leading: leading && inColor(leading, colors[text]),
    trailing: trailing && inColor(trailing, colors[text]),
    style: [styles.label, textStyle],
    children,
  };
  const rowSize = fontSize === 's' ? 's' : 'm';
  const label =
    size === 'l' ? <TextRow size={fontSize} {...row} /> : <SmallTextRow size={rowSize} {...row} />;
  const pill = [
    styles.pill,
    styles[size],
    { backgroundColor: colors[background], opacity: disabledMode === 'Opacity' ? opacity.disabled : 1 },
    style,
  ];
  // A chip without handlers is plain text. Screen readers would announce a disabled button as dimmed.
  if (disabledMode && !onChange && !onPress) {
    // Long lists contain many of these, so a short chip is a single row without extra views.
    if (size !== 'l' && !textStyle)
      return <SmallTextRow testID="uiChipPressable" {...props} {...row} size={rowSize} style={pill} />;
    return (
      <View testID="uiChipPressable" {...props} style={pill}>
        {label}
      </View>
    );
  }
  const slop = hitSlopFor(heights[size]);
  return (
    <Pressable
      testID="uiChipPressable"
      role="button"
      aria-selected={isSelected}
      hitSlop={{ top: slop, bottom: slop }}
      {...props}
      disabled={disabledMode !== undefined}
      onPressIn={() => feedback.animate(true)}
      onPressOut={() => feedback.animate(false)}
      onPress={(event) => {
        onChange?.(isSelected);
        onPress?.(event);
      }}
      style={[styles.cut, pill]}
    >
      <FeedbackBackdrop color={background} style={feedback.opacity && { opacity: feedback.opacity }} />
      {label}
    </Pressable>
  );
}

const inColor = (addon: NonNullable<ChipAddon>, color: ColorValue) =>
  cloneElement(addon, { color: addon.props.color ?? color });

const sheet = createStyleSheet(({ theme: { radii } }) => ({
  pill: { paddingHorizontal: 8, borderCurve: 'continuous' },
  /** Clips the backdrop. Clipping is expensive in a long list, so it is only used for chips that can be pressed. */
  cut: { overflow: 'hidden' },
  s: { paddingVertical: 5, borderRadius: radii.s },
  m: { paddingVertical: 9, borderRadius: radii.s },
  l: { paddingVertical: 24, borderRadius: radii.m },
  label: { paddingVertical: 0 },
}));
