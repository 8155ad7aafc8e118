import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';

/** Collects items for `delay` milliseconds after the first one, and passes them on in a single call. */
export function useBatchFnCalls<Item>(fn: (items: Item[]) => void, delay = 500) {
  const pending = useRef<{ items: Item[]; timer: ReturnType<typeof setTimeout> }>(undefined);
  useEffect(() => () => clearTimeout(pending.current?.timer), []);
  const deliver = usePersistCallback(() => {
    const { items = [] } = pending.current ?? {};
    pending.current = undefined;
    fn(items);
  });
  return usePersistCallback((items: readonly Item[]) => {
    const batch = pending.current ?? { items: [], timer: setTimeout(deliver, delay) };
    batch.items.push(...items);
    pending.current = batch;
  });
}
