import { useQueryClient } from '@tanstack/react-query';
import { usePersistCallback } from '@core/hooks';
import { useVeltoNavigation } from '@libs/navigation';

/**
 * Call the returned function when an order or a draft has changed. The main screen refetches its cards when the
 * customer returns to it, so it only needs to be told what happens after that.
 */
export function useTellMainScreen(): () => void {
  const cache = useQueryClient();
  const { isFocused } = useVeltoNavigation();
  return usePersistCallback(() => {
    // The main screen's query has this name.
    if (!isFocused()) void cache.invalidateQueries({ queryKey: ['MainBlocks'] });
  });
}
