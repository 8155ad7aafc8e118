import { useInsertionEffect, useRef, useState } from 'react';

/**
 * Returns a stable function that always calls the latest `callback`. It needs no dependencies: passing a list has
 * no effect.
 */
export function usePersistCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
  _dependencies?: readonly unknown[],
): (...args: Args) => Result {
  const latest = useRef(callback);
  // Runs before all layout effects in the tree, so that none of them can call an outdated function.
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [persistent] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return persistent;
}
