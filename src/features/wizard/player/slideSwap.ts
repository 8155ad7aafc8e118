import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';

/** Milliseconds until a new slide has stopped moving. */
export const SLIDE_SWAP_TIME = 500;

export type SlideSwapOptions = {
  /** Runs on the UI thread when the slide has reached its place. */
  enteringAnimationCompleted?: () => void;
};
export type SlideSwap = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'>;
