import { Platform } from 'react-native';
import { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useKeyboard } from '@libs/keyboard';
import { useWindowInsets } from '@libs/uikit-rn';

/** On Android, content also stays above the system's bar. An open keyboard covers that. */
function useTolmKeyboardHeight() {
  const { keyboardHeight } = useKeyboard();
  const { bottom } = useWindowInsets();
  const bar = Platform.OS === 'android' ? bottom : 0;
  return useDerivedValue(() => Math.max(keyboardHeight.get(), bar), [bar]);
}

/** Keeps the widget above the keyboard. */
export function useCalculateStyleForContainer(totalPaddingWithinContainer = 0) {
  const height = useTolmKeyboardHeight();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, height.get() - totalPaddingWithinContainer) }));
}
