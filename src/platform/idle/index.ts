import { useEffect, useState } from 'react';

/**
 * In milliseconds. In a browser on a slow phone, there may never be an idle moment. React Native ignores this, but
 * calls back as soon as no other work is waiting.
 */
const LONGEST_WAIT = 1000;

/** Safari doesn't have it. */
const { requestIdleCallback } = globalThis as Partial<typeof globalThis>;

/**
 * Runs `start` when the phone has nothing more urgent to do. Returns a function that cancels it or, once it has
 * run, calls the cleanup it returned.
 */
export function whenIdle(start: () => (() => void) | void): () => void {
  let isOver = false;
  let stop: (() => void) | void;
  const run = () => {
    if (!isOver) stop = start();
  };
  if (requestIdleCallback) requestIdleCallback(run, { timeout: LONGEST_WAIT });
  else setTimeout(run);
  return () => {
    isOver = true;
    stop?.();
  };
}

/**
 * Becomes true once the phone has had nothing more urgent to do, and stays true. Only starts waiting when
 * `hasContent` is true.
 */
export function useHasBeenIdle(hasContent = true): boolean {
  const [hasBeenIdle, setHasBeenIdle] = useState(false);
  useEffect(() => (hasContent ? whenIdle(() => setHasBeenIdle(true)) : undefined), [hasContent]);
  return hasBeenIdle;
}
