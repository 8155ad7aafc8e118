import type { StackCardInterpolatedStyle, StackCardInterpolationProps } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { OVERFLOW_HIDDEN, SCREEN_BORDER_RADIUS } from '../interpolators';
import { VOVERO_SUMMARY_SCALEX_GESTURE_VALUE } from './scaleScreenStyle';

type DownSwipe = {
  interpolationProps: StackCardInterpolationProps;
  /** From 0 at rest to 1 after a full swipe. */
  gesture?: Animated.Value;
};

/** A card that only appears once it is open, and follows a downward swipe. */
export function downSwipeCardStyleInterpolator({
  interpolationProps: { current, closing, layouts },
  gesture,
}: DownSwipe): StackCardInterpolatedStyle {
  const opacity = current.progress.interpolate({
    inputRange: [0, 0.0001, 0.99999, 1],
    outputRange: [0, 0, 0, 1],
  });
  const still = { ...OVERFLOW_HIDDEN.cardStyle, opacity };
  if (!gesture) return { cardStyle: still };
  const over = (outputRange: number[], inputRange = [0, 1]) =>
    gesture.interpolate({ inputRange, outputRange });
  const closed = Animated.multiply(Animated.subtract(1, current.progress), closing);
  return {
    cardStyle: {
      ...still,
      borderRadius: over([0, SCREEN_BORDER_RADIUS, SCREEN_BORDER_RADIUS], [0, 0.1, 1]),
      transform: [
        { translateY: over([0, layouts.screen.height]) },
        { scaleX: over([1, VOVERO_SUMMARY_SCALEX_GESTURE_VALUE]) },
      ],
    },
    overlayStyle: {
      opacity: Animated.subtract(gesture, closed).interpolate({
        inputRange: [0, 1],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
    },
  };
}
