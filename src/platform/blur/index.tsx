import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { BlurProps } from './types';

/** The system blur intensity that looks like the 10-point radius used in browsers. */
const INTENSITY = 33;

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

/** Blurs the content behind it. */
export function Blur({ amount }: BlurProps) {
  // Animates the intensity, not the opacity: iOS doesn't blur behind a half-transparent view.
  const blur = useAnimatedProps(() => ({ intensity: amount.get() * INTENSITY }));
  return <AnimatedBlurView animatedProps={blur} style={StyleSheet.absoluteFill} />;
}
