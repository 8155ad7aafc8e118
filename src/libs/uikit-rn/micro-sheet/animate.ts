import { withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { settle } from '../animation/motion';

/** Moves the sheet's offset. `then` runs in the script, and only if the sheet got there. */
export function animate(target: number, velocity = 0, then?: () => void) {
  'worklet';
  return withSpring(target, { ...settle, velocity }, (isFinished) => {
    if (isFinished && then) scheduleOnRN(then);
  });
}
