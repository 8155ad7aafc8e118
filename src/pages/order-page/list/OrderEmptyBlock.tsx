import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** An empty space whose height follows a shared value, which may be negative until the screen is measured. */
export function OrderEmptyBlock({ height }: { height: Readonly<SharedValue<number>> }) {
  return <Animated.View style={useAnimatedStyle(() => ({ height: Math.max(height.get(), 0) }))} />;
}
