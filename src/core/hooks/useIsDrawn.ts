import { startTransition, useEffect, useState } from 'react';

/**
 * False while a component is drawn for the first time, true right after. What only answers to touches, travels or listens
 * can wait for that: people see the rest sooner. It waits for `hasContent`.
 */
export function useIsDrawn(hasContent = true): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (hasContent) startTransition(() => setIsDrawn(true));
  }, [hasContent]);
  return isDrawn;
}
