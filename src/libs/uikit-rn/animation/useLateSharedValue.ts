import { useState } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/**
 * For what rests most of its life, like a button between two presses: a shared value that is made when it first moves.
 * One for each control costs more than to draw the control, and few of a long list ever move. Until then the value is
 * missing, and the view's own style says how it rests:
 *
 *     <Animated.View style={[{ opacity: 0 }, opacity && { opacity }]} />
 */
export function useLateSharedValue(atRest: number) {
  const [value, setValue] = useState<SharedValue<number>>();
  /** Takes a number or an animation, as `set` does. */
  const move = (target: number) => {
    const moving = value ?? makeMutable(atRest);
    moving.set(target);
    setValue(moving);
  };
  return [value, move] as const;
}
