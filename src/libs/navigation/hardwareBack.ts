import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { onBackPress } from '@platform/back-button';
import { pressBack } from '@platform/back-button/browserBack';

/** Pass this as `onBack` to disable the button. */
export const stay = () => {};

/**
 * While the screen is focused, `onBack` runs instead of going back, whether by Android's back button, the browser's or
 * VoiceOver's gesture.
 */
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

export type LeavableScreen = {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  options: Pick<StackNavigationOptions, 'gestureEnabled' | 'presentation'>;
};

/** Does what Android's back button would do, unless the screen can't be swiped away at the moment. */
export function leaveScreen({ navigation, options }: LeavableScreen): void {
  if (pressBack()) return;
  // Transparent screens have a gesture of their own.
  const isHeld = options.gestureEnabled === false && options.presentation !== 'transparentModal';
  if (!isHeld && navigation.canGoBack()) navigation.goBack();
}
