import type { SharedValue } from 'react-native-reanimated';

export type BlurProps = {
  /** From 0 (no blur) to 1. */
  amount: SharedValue<number>;
};
