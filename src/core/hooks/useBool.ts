import { useCallback, useState } from 'react';

/** A boolean and two stable setters. */
export function useBool(initial = false): [value: boolean, setTrue: () => void, setFalse: () => void] {
  const [value, setValue] = useState(initial);
  const setTrue = useCallback(() => setValue(true), []);
  const setFalse = useCallback(() => setValue(false), []);
  return [value, setTrue, setFalse];
}
