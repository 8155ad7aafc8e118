import { StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { BlurProps } from './types';

const blur = { backdropFilter: 'blur(10px)' } as ViewStyle;

export const Blur = ({ amount }: BlurProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, blur, { opacity: amount }]} />
);
