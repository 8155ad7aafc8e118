import { useEffect } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '../theme';

type SpinnerProps = {
  width?: number;
  height?: number;
  /** A colour value, not the name of a token. */
  color?: ColorValue;
  /** Milliseconds per rotation. */
  duration?: number;
  /** In points. Also accepts a string such as "4px". */
  strokeWidth?: string | number;
  /** The spinner only rotates while this is true. */
  animationEnabled?: SharedValue<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** A rotating ring. */
export function Spinner({
  width = 24,
  height = 24,
  color: ownColor,
  duration = 800,
  strokeWidth = 3,
  animationEnabled,
  style,
}: SpinnerProps) {
  const { g300 } = useTheme().colors;
  const color = ownColor ?? g300;
  const reducesMotion = useReducedMotion();
  const turns = useSharedValue(0);
  const turn = { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
  // In a browser, the reaction may only start after a short-lived spinner has gone, and the animation would never
  // end.
  const isThere = useSharedValue(false);
  useEffect(() => {
    isThere.set(true);
    return () => isThere.set(false);
  }, [isThere]);
  useAnimatedReaction(
    () => isThere.get() && (animationEnabled?.get() ?? true),
    (isEnabled, wasEnabled) => {
      if (isEnabled === wasEnabled) return;
      if (!isEnabled) return cancelAnimation(turns);
      turns.set(turns.get() % 1);
      turns.set(withRepeat(withTiming(turns.get() + 1, turn), -1, false, undefined, ReduceMotion.Never));
    },
  );
  // On phones set to reduce motion, the spinner pulsates instead of rotating.
  const turned = useAnimatedStyle(() =>
    reducesMotion
      ? { opacity: 0.65 + 0.35 * Math.cos(turns.get() * 2 * Math.PI) }
      : { transform: [{ rotate: `${turns.get() * 360}deg` }] },
  );

  const stroke = parseFloat(String(strokeWidth));
  const radius = (Math.min(width, height) - stroke) / 2;
  const ring = { cx: width / 2, cy: height / 2, r: radius, stroke: color, strokeWidth: stroke, fill: 'none' };
  return (
    <Animated.View
      accessible
      testID="uiSpinner"
      role="progressbar"
      aria-label="Загрузка"
      style={[{ width, height }, style, turned]}
    >
      <Svg width={width} height={height}>
        <Circle {...ring} strokeOpacity={0.3} />
        <Circle
          {...ring}
          strokeLinecap="round"
          strokeDasharray={[radius * Math.PI * 0.5, radius * Math.PI * 2]}
        />
      </Svg>
    </Animated.View>
  );
}
