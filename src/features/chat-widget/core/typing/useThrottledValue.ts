import { useEffect, useState } from 'react';
import { useThrottledCallback } from '@core/hooks';

/** The only kind there is: a change counts at once, and those that follow too soon never do. */
type Options = { leading: true; trailing: false };

/** Follows a value, but changes at most once in `wait` milliseconds. */
export function useThrottledValue<Value>(value: Value, wait = 3000, _options?: Options): Value {
  const [passed, setPassed] = useState(value);
  const pass = useThrottledCallback((next: Value) => setPassed(() => next), wait);
  useEffect(() => pass(value), [pass, value]);
  return passed;
}
