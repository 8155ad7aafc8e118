import { useEffect, useState } from 'react';

/** Safari has none. */
const { requestIdleCallback } = globalThis as Partial<typeof globalThis>;

/**
 * Runs `start` when the phone has nothing more urgent to do. Returns a function that prevents it, or ends what it has
 * started.
 */
export function whenIdle(start: () => (() => void) | void): () => void {
  let isOver = false;
  let stop: (() => void) | void;
  const run = () => {
    if (!isOver) stop = start();
  };
  if (requestIdleCallback) requestIdleCallback(run);
  else setTimeout(run);
  return () => {
    isOver = true;
    stop?.();
  };
}

/**
 * True from the first moment on in which the phone had nothing more urgent to do. It waits for `hasContent`.
 */
export function useHasBeenIdle(hasContent = true): boolean {
  const [hasBeenIdle, setHasBeenIdle] = useState(false);
  useEffect(() => (hasContent ? whenIdle(() => setHasBeenIdle(true)) : undefined), [hasContent]);
  return hasBeenIdle;
}
