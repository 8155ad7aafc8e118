import type { FetchQueryOptions, QueryClient } from '@tanstack/react-query';

const meta = { isAhead: true };

/** Asks for what the first screen needs, before that screen is there. A failure is left to the screen, which asks anew. */
export const loadAhead = <Data>(
  cache: QueryClient,
  options: Pick<FetchQueryOptions<Data>, 'queryKey' | 'queryFn'>,
): Promise<void> => cache.prefetchQuery({ ...options, meta });

/** Ends when all of that is there, or has failed. */
export async function whenLoadedAhead(cache: QueryClient): Promise<void> {
  const queries = cache.getQueryCache().findAll({ predicate: (query) => query.meta === meta });
  await Promise.all(queries.map(async ({ promise }) => promise?.catch(() => {})));
}
