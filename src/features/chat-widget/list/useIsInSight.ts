import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the customer can see this screen: it isn't covered by another one, and the app is in the foreground. */
export function useIsInSight(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const appState = AppState.addEventListener('change', onChange);
      const removeFocus = navigation?.addListener('focus', onChange);
      const removeBlur = navigation?.addListener('blur', onChange);
      return () => {
        appState.remove();
        removeFocus?.();
        removeBlur?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(
    subscribe,
    () => (navigation?.isFocused() ?? true) && AppState.currentState === 'active',
  );
}
