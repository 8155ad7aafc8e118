import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { BlurProps } from './types';

/** Many phones are too slow to blur, so it hides what lies below it. */
export const Blur = ({ amount }: BlurProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: '#2C2E35E5', opacity: amount }]} />
);
