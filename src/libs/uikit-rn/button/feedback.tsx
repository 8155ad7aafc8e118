import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { withTiming } from 'react-native-reanimated';
import { press } from '../animation/motion';
import { useLateSharedValue } from '../animation/useLateSharedValue';
import { changeRgbaAlpha, type ColorToken, TOKENS } from '../tokens';

const { g100, g200, g500 } = TOKENS.colors;

/** The layer over a pressed button, by button colour. Other colours have none. */
const backdrops: Partial<Record<ColorToken, string>> = {
  veltoBrand: changeRgbaAlpha(g500, 0.1),
  g500: changeRgbaAlpha(g100, 0.1),
  g300: changeRgbaAlpha(g200, 0.1),
  g280: changeRgbaAlpha(g100, 0.4),
  g200: changeRgbaAlpha(g500, 0.1),
  g100: changeRgbaAlpha(g500, 0.05),
};

/**
 * The opacity of a control's `FeedbackBackdrop`: 1 while the control is pressed, and undefined before the first
 * press.
 */
export function useFeedbackAnimation() {
  const [opacity, moveOpacity] = useLateSharedValue(0);
  const animate = (isPressed: boolean) => moveOpacity(withTiming(isPressed ? 1 : 0, press));
  return { opacity, animate };
}

type FeedbackBackdropProps = ComponentProps<typeof Animated.View> & { color?: ColorToken };

/** Pass the animated opacity in `style`. */
export function FeedbackBackdrop({ color, style, ...props }: FeedbackBackdropProps) {
  const backgroundColor = color && backdrops[color];
  return <Animated.View {...props} style={[styles.backdrop, { backgroundColor }, style]} />;
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, opacity: 0 } });
