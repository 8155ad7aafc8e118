import { startTransition, useEffect, useState } from 'react';

/**
 * False during a component's first render and true right after. Wait for it before you add gestures, animations or
 * listeners, so that the content appears sooner. Stays false until `hasContent` is true.
 */
export function useIsDrawn(hasContent = true): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (hasContent) startTransition(() => setIsDrawn(true));
  }, [hasContent]);
  return isDrawn;
}
