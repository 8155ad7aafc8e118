import type { SharedValue } from 'react-native-reanimated';

export type BlurProps = {
  /** From 0, where nothing is blurred, to 1. */
  amount: SharedValue<number>;
};
