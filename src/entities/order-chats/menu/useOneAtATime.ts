import { useIsMutating, useQueryClient } from '@tanstack/react-query';

/**
 * For rows that send something. Taps are handled with a short delay, so a second one can arrive before the row is
 * shown as disabled. `start` ignores it.
 */
export function useOneAtATime(mutationKey: readonly string[]) {
  const cache = useQueryClient();
  const isRunning = useIsMutating({ mutationKey }) > 0;
  const start = (send: () => void) => {
    if (cache.isMutating({ mutationKey }) === 0) send();
  };
  return { isRunning, start };
}
