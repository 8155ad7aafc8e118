import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** Room that follows a number. Before the screen is measured, that may be below zero. */
export function OrderEmptyBlock({ height }: { height: Readonly<SharedValue<number>> }) {
  return <Animated.View style={useAnimatedStyle(() => ({ height: Math.max(height.get(), 0) }))} />;
}
