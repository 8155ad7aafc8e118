import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';

/** Collects items for `delay` milliseconds after the first one, and passes them on in a single call. */
export function useBatchFnCalls<Item>(fn: (items: Item[]) => void, delay = 500) {
  const pending = useRef<Item[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const deliver = usePersistCallback(() => {
    timer.current = undefined;
    const items = pending.current;
    fn(items);
    // If that fails, the items are passed on again with the next ones.
    pending.current = pending.current.slice(items.length);
  });
  return usePersistCallback((items: Item | readonly Item[]) => {
    pending.current = pending.current.concat(items);
    timer.current ??= setTimeout(deliver, delay);
  });
}
