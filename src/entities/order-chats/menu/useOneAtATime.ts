import { useIsMutating, useQueryClient } from '@tanstack/react-query';

/**
 * For rows that send something. They count a tap only a moment later, so a second one can come before the row is drawn as
 * switched off: `start` ignores it.
 */
export function useOneAtATime(mutationKey: readonly string[]) {
  const cache = useQueryClient();
  const isRunning = useIsMutating({ mutationKey }) > 0;
  const start = (send: () => void) => {
    if (cache.isMutating({ mutationKey }) === 0) send();
  };
  return { isRunning, start };
}
