import { useEffect } from 'react';
import { usePersistCallback } from './usePersistCallback';

/** Runs `onMount` once, and the function it returns, if any, when the component goes away. */
export function useMount(onMount: () => unknown): void {
  const run = usePersistCallback(onMount);
  useEffect(() => {
    const onUnmount = run();
    if (typeof onUnmount === 'function') return () => void onUnmount();
  }, [run]);
}
