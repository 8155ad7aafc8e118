import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { BlurProps } from './types';

/** Many Android phones are too slow to blur, so this covers the content instead. */
export const Blur = ({ amount }: BlurProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: '#2C2E35E5', opacity: amount }]} />
);
