import { useCallback, useState } from 'react';

/** A flag with its two setters, which keep their identity. */
export function useBool(initial = false): [value: boolean, setTrue: () => void, setFalse: () => void] {
  const [value, setValue] = useState(initial);
  const setTrue = useCallback(() => setValue(true), []);
  const setFalse = useCallback(() => setValue(false), []);
  return [value, setTrue, setFalse];
}
