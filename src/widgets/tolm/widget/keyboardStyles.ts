import { Platform } from 'react-native';
import { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useKeyboard } from '@libs/keyboard';
import { useWindowInsets } from '@libs/uikit-rn';

/** On Android, the keyboard is on top of the system's bar. */
function useTolmKeyboardHeight() {
  const { keyboardHeight } = useKeyboard();
  const { bottom } = useWindowInsets();
  const below = Platform.OS === 'android' ? bottom : 0;
  return useDerivedValue(() => keyboardHeight.get() + below, [below]);
}

/** Keeps the widget above the keyboard. */
export function useCalculateStyleForContainer(totalPaddingWithinContainer = 0) {
  const height = useTolmKeyboardHeight();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, height.get() - totalPaddingWithinContainer) }));
}
