import { useRef } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Calls `callback` on the first call only. */
export function useInvokeOnce<Args extends unknown[]>(callback: (...args: Args) => void) {
  const isInvoked = useRef(false);
  return usePersistCallback((...args: Args) => {
    if (isInvoked.current) return;
    isInvoked.current = true;
    callback(...args);
  });
}
