import { withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { settle } from '../animation/motion';

/**
 * Animates the sheet's offset. `then` runs on the JavaScript thread, but only if nothing interrupts the animation.
 */
export function animate(target: number, velocity = 0, then?: () => void) {
  'worklet';
  return withSpring(target, { ...settle, velocity }, (isFinished) => {
    if (isFinished && then) scheduleOnRN(then);
  });
}
