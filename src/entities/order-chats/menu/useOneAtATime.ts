import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { useThrottledCallback } from '@core/hooks';

const doubleTapTime = 300;

/**
 * For rows that send something. They count a tap only a moment later, so a second one can come before the row is drawn as
 * switched off, or even after a quick answer: `start` ignores it.
 */
export function useOneAtATime(mutationKey: readonly string[]) {
  const cache = useQueryClient();
  const isRunning = useIsMutating({ mutationKey }) > 0;
  const start = useThrottledCallback((send: () => void) => {
    if (cache.isMutating({ mutationKey }) === 0) send();
  }, doubleTapTime);
  return { isRunning, start };
}
