import { useInsertionEffect, useRef, useState } from 'react';

/**
 * A function that keeps its identity for the life of the component, and always calls the latest `callback`. It needs no
 * dependencies: a given list has no effect.
 */
export function usePersistCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
  _dependencies?: readonly unknown[],
): (...args: Args) => Result {
  const latest = useRef(callback);
  // Before the layout effects of the whole tree, so that none of them can reach an old function.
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
