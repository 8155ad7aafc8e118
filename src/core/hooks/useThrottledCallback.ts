import { useRef } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Runs the first call immediately and ignores further calls within `ms`. */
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
