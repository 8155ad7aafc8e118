import { useDerivedValue, withTiming } from 'react-native-reanimated';
import { TELEGRAM_ANDROID_TIMING_CONFIG } from '@libs/uikit-rn/keyboard';
import { useReanimatedKeyboardAnimation } from '@platform/keyboard';

/** The event names of `KeyboardEvents`. */
export const keyboardEventMap = {
  appearing: 'keyboardWillShow',
  shown: 'keyboardDidShow',
  leaving: 'keyboardWillHide',
  hidden: 'keyboardDidHide',
} as const;

/** The on-screen keyboard's state, for animated styles. The height follows it frame by frame. */
export function useKeyboard() {
  const { height } = useReanimatedKeyboardAnimation();
  const keyboardHeight = useDerivedValue(() => Math.abs(height.get())); // the library's heights are negative
  const shown = useDerivedValue(() => keyboardHeight.get() > 0);
  return { shown, keyboardHeight };
}

/** Animates a value in step with the keyboard. */
export function withKeyboardAnimation(toValue: number) {
  'worklet';
  return withTiming(toValue, TELEGRAM_ANDROID_TIMING_CONFIG);
}
