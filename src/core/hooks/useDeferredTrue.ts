import { useEffect, useState } from 'react';

/** Turns true once `flag` has stayed true for `ms`, and false with it. */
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
