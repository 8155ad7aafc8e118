import { useEffect, useState } from 'react';

/** Becomes true once `flag` has been true for `ms`, and false as soon as `flag` does. */
export function useDeferredTrue(
  flag: boolean,
  { ms, skipDeferred = false }: { ms: number; skipDeferred?: boolean },
): boolean {
  const [hasLasted, setHasLasted] = useState(false);
  useEffect(() => {
    if (!flag) return;
    const timer = setTimeout(() => setHasLasted(true), ms);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [flag, ms]);
  return flag && (hasLasted || skipDeferred);
}
