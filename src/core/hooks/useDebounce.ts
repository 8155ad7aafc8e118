import { useEffect, useRef, useState } from 'react';
import { useMount } from './useMount';
import { usePersistCallback } from './usePersistCallback';

/** Returns the value once it has stayed the same for `ms`. */
export function useDebounce<Value>(value: Value, ms: number): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), ms);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return settled;
}

/**
 * Calls the latest `callback` with the last call's arguments, `ms` after that call. Never calls it after
 * unmounting.
 */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  ms: number,
  _dependencies?: readonly unknown[],
): (...args: Args) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const call = usePersistCallback(callback);
  useMount(() => () => clearTimeout(timer.current));
  return usePersistCallback((...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => call(...args), ms);
  });
}
