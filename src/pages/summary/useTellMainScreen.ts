import { buildLocalEventContextHelpers } from '@core/event-bus';
import { usePersistCallback } from '@core/hooks';
import { useVeltoNavigation } from '@libs/navigation';

const { useEventPublish } = buildLocalEventContextHelpers();

/**
 * Call the returned function when an order or a draft has changed. The main screen refetches its cards when the
 * customer returns to it, so it only needs to be told what happens after that.
 */
export function useTellMainScreen(): () => void {
  const publish = useEventPublish();
  const { isFocused } = useVeltoNavigation();
  return usePersistCallback(() => {
    if (!isFocused()) void publish('main:refetch', undefined);
  });
}
