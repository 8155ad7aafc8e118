import {
  hashKey,
  type InferDataFromTag,
  notifyManager,
  type QueryKey,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';
import { usePersistCallback } from './usePersistCallback';

export type QueryCallbacks<Data> = {
  /** Receives the whole response, as it is cached. */
  onSuccess?: (answer: Data) => void;
  onError?: (error: unknown) => void;
};

/**
 * Calls back after each fetch of a query, whoever started it, even if the response hasn't changed. Data that was
 * already cached, or is written into the cache by hand, doesn't count as a fetch.
 */
export function useQueryCallbacks<Key extends QueryKey>(
  queryKey: Key,
  { onSuccess, onError }: QueryCallbacks<InferDataFromTag<unknown, Key>>,
): void {
  const cache = useQueryClient().getQueryCache();
  const queryHash = hashKey(queryKey);
  const tellAnswer = usePersistCallback((answer: InferDataFromTag<unknown, Key>) => onSuccess?.(answer));
  const tellError = usePersistCallback((error: unknown) => onError?.(error));

  useEffect(
    () =>
      cache.subscribe((event) => {
        if (event.type !== 'updated' || event.query.queryHash !== queryHash) return;
        const { action } = event;
        // Runs in the same batch as the updates of components that show the query, so that they render once.
        if (action.type === 'success' && !action.manual)
          notifyManager.schedule(() => tellAnswer(action.data));
        if (action.type === 'error') notifyManager.schedule(() => tellError(action.error));
      }),
    [cache, queryHash, tellAnswer, tellError],
  );
}
