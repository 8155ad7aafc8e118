import type { FetchQueryOptions, QueryClient } from '@tanstack/react-query';

const meta = { isAhead: true };

/** Requests what the first screen needs before that screen exists. If this fails, the screen requests it again. */
export const loadAhead = <Data>(
  cache: QueryClient,
  options: Pick<FetchQueryOptions<Data>, 'queryKey' | 'queryFn'>,
): Promise<void> => cache.prefetchQuery({ ...options, meta });

/** Resolves when all of that has loaded or failed. */
export async function whenLoadedAhead(cache: QueryClient): Promise<void> {
  const queries = cache.getQueryCache().findAll({ predicate: (query) => query.meta === meta });
  await Promise.all(queries.map(async ({ promise }) => promise?.catch(() => {})));
}
