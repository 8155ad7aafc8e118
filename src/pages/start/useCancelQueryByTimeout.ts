import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

type Options = { queryKey: QueryKey; isQueryFetching: boolean; timeout?: number };

/**
 * Cancels a fetch that takes too long, so that the query fails. Queries only give up on the server, but the start has
 * to end even if the phone itself holds up a request.
 */
export function useCancelQueryByTimeout({ queryKey, isQueryFetching, timeout = 30_000 }: Options): void {
  const queryClient = useQueryClient();
  const [name] = queryKey;
  useEffect(() => {
    if (!isQueryFetching) return;
    const timer = setTimeout(
      () => void queryClient.cancelQueries({ queryKey: [name] }, { revert: false }),
      timeout,
    );
    return () => clearTimeout(timer);
  }, [queryClient, name, isQueryFetching, timeout]);
}
