import { useRef } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Lets the first call through at once, and drops those that follow within `ms`. */
export function useThrottledCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  ms: number,
  _dependencies?: readonly unknown[],
): (...args: Args) => void {
  const lastCall = useRef(-Infinity);
  return usePersistCallback((...args: Args) => {
    const now = performance.now();
    if (now - lastCall.current < ms) return;
    lastCall.current = now;
    callback(...args);
  });
}
