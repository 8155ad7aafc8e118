import { useEffect } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Runs `onMount` once, and its cleanup function, if any, on unmount. */
export function useMount(onMount: () => unknown): void {
  const run = usePersistCallback(onMount);
  useEffect(() => {
    const onUnmount = run();
    if (typeof onUnmount === 'function') return () => void onUnmount();
  }, [run]);
}
