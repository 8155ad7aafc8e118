import { useMount, usePersistCallback } from '@core/hooks';
import { onceFlag } from '@core/queue';
import { canRegisterItem } from './eventQueue';

/** Calls `callback` once, as soon as events can be registered. */
export function useAnalyticsIsReady(callback: () => void): void {
  const latest = usePersistCallback(callback);
  useMount(() =>
    onceFlag(
      canRegisterItem,
      (isReady) => isReady,
      () => latest(),
    ),
  );
}
