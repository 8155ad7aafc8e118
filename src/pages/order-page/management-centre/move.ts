import { cancelAnimation, type SharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DEFAULT_CURVE_ANIMATION, SPRING_ANIMATION } from './constants';

/**
 * Animates a value. The promise resolves when the animation ends, and rejects if it is cancelled or another one
 * replaces it. The error contains the animation's `name`.
 */
export const move = (
  name: string,
  value: SharedValue<number>,
  to: number,
  how: 'curve' | 'spring' = 'curve',
) =>
  new Promise<void>((resolve, reject) => {
    const settle = (finished: boolean) => (finished ? resolve() : reject(new Error(name)));
    const tell = (finished?: boolean) => {
      'worklet';
      scheduleOnRN(settle, finished === true);
    };
    value.set(
      how === 'spring'
        ? withSpring(to, SPRING_ANIMATION, tell)
        : withTiming(to, DEFAULT_CURVE_ANIMATION, tell),
    );
  });

/** Stops the animations of these values where they are. */
export const cancelAll = (...values: SharedValue<number>[]) => values.forEach(cancelAnimation);
