import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { onBackPress } from '@platform/back-button';

/** Pass this as `onBack` to disable the button. */
export const stay = () => {};

/** While the screen is focused, the back button of Android or the browser runs `onBack` instead of going back. */
export function useCustomHardwareBackButtonHandler(
  focus: { isFocused: () => boolean },
  onBack: () => void,
): void {
  const handle = usePersistCallback(() => {
    if (!focus.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => onBackPress(handle), [handle]);
}
