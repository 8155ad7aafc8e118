import { Easing, ReduceMotion } from 'react-native-reanimated';

/** A film and its progress bar run at an even pace, and on phones that are set to reduce motion they take as long. */
export const clock = { easing: Easing.linear, reduceMotion: ReduceMotion.Never };
