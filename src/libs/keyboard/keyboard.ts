import { useDerivedValue, withTiming } from 'react-native-reanimated';
import { TELEGRAM_ANDROID_TIMING_CONFIG } from '@libs/uikit-rn/keyboard';
import { useReanimatedKeyboardAnimation } from '@platform/keyboard';

/** What `KeyboardEvents` calls the stages of the keyboard's way. */
export const keyboardEventMap = {
  appearing: 'keyboardWillShow',
  shown: 'keyboardDidShow',
  leaving: 'keyboardWillHide',
  hidden: 'keyboardDidHide',
} as const;

/** The on-screen keyboard, for styles on the UI thread: its height follows it frame by frame. */
export function useKeyboard() {
  const { height } = useReanimatedKeyboardAnimation();
  const keyboardHeight = useDerivedValue(() => Math.abs(height.get())); // the library counts upwards, in minus
  const shown = useDerivedValue(() => keyboardHeight.get() > 0);
  return { shown, keyboardHeight };
}

/** Moves a value beside the keyboard, as it moves itself. */
export function withKeyboardAnimation(toValue: number) {
  'worklet';
  return withTiming(toValue, TELEGRAM_ANDROID_TIMING_CONFIG);
}
