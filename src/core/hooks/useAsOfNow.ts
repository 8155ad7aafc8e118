import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function onAppStateChange(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/**
 * For a value that depends on the time. It is also read again when the customer returns to the app, which they may have
 * left overnight.
 */
export const useAsOfNow = <Value extends string | number>(read: () => Value): Value =>
  useSyncExternalStore(onAppStateChange, read);
