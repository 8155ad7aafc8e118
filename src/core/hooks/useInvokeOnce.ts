import { useRef } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Only the first call reaches `callback`. */
export function useInvokeOnce<Args extends unknown[]>(callback: (...args: Args) => void) {
  const isInvoked = useRef(false);
  return usePersistCallback((...args: Args) => {
    if (isInvoked.current) return;
    isInvoked.current = true;
    callback(...args);
  });
}
