import { useEffect, useRef } from 'react';
import { Keyboard, Platform } from 'react-native';
import { usePersistCallback } from '@core/hooks';

const SETTLING = 100;

/**
 * On Android, a sheet that closes at the same time as the keyboard jumps, so this waits until the keyboard has
 * closed.
 */
export function useCloseAfterKeyboard(onClose: () => void): () => void {
  const isKeyboardShown = useRef(false);
  const isClosePending = useRef(false);
  const close = usePersistCallback(onClose);

  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => {
        isKeyboardShown.current = true;
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        isKeyboardShown.current = false;
        if (isClosePending.current) timer = setTimeout(close, SETTLING);
        isClosePending.current = false;
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [close]);

  return () => {
    if (!isKeyboardShown.current) return close();
    isClosePending.current = true;
    Keyboard.dismiss();
  };
}
