import { Easing, ReduceMotion } from 'react-native-reanimated';

/** A film and its progress bar run at a constant speed, and take the same time on phones set to reduce motion. */
export const clock = { easing: Easing.linear, reduceMotion: ReduceMotion.Never };
