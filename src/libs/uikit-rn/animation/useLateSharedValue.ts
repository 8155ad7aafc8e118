import { useState } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/**
 * A shared value that is only created when it first changes, for something that rarely moves, like a button between two
 * presses. Creating one for every control costs more than drawing the control, and in a long list few ever move. Until
 * then the value is undefined, and the view's own style must describe the resting state:
 *
 *     <Animated.View style={[{ opacity: 0 }, opacity && { opacity }]} />
 */
export function useLateSharedValue(atRest: number) {
  const [value, setValue] = useState<SharedValue<number>>();
  /** Accepts a number or an animation, like `set`. */
  const move = (target: number) => {
    const moving = value ?? makeMutable(atRest);
    moving.set(target);
    setValue(moving);
  };
  return [value, move] as const;
}
