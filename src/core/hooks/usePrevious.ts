import { useEffect, useRef } from 'react';

/** The value from the previous render. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- being one render behind is the point
  return previous.current;
}
