import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { usePersistCallback } from '@core/hooks';

/** Pass it as `onBack` to disable the button. */
export const stay = () => {};

/** While the screen has focus, Android's back button runs `onBack` instead of going back. */
export function useCustomHardwareBackButtonHandler(
  focus: { isFocused: () => boolean },
  onBack: () => void,
): void {
  const handle = usePersistCallback(() => {
    if (!focus.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
    return () => subscription.remove();
  }, [handle]);
}
