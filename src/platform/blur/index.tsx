import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { BlurProps } from './types';

/** Of the system's blur, for the radius of 10 points that the browser has. */
const INTENSITY = 33;

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

/** Blurs what lies below it. */
export function Blur({ amount }: BlurProps) {
  // iOS doesn't blur below a view that is half transparent.
  const blur = useAnimatedProps(() => ({ intensity: amount.get() * INTENSITY }));
  return <AnimatedBlurView animatedProps={blur} style={StyleSheet.absoluteFill} />;
}
