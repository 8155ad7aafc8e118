import { useEffect, useState } from 'react';
import { keyboardEventMap } from '@libs/keyboard';
import { KeyboardEvents } from '@platform/keyboard';

/** Whether the on-screen keyboard is open, for content that makes room for it. */
export function useKeyboardShown(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      KeyboardEvents.addListener(keyboardEventMap.appearing, () => setShown(true)),
      KeyboardEvents.addListener(keyboardEventMap.leaving, () => setShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isShown;
}
