import type { QueryClient } from '@tanstack/react-query';
import { loadAhead } from '@core/gql/loadAhead';
import { getSignedInCustomer } from '@core/network';
import { useMainBlocksQuery } from './api/MainBlocks.generated';
import { readLastCity } from './lastCity';

/** Runs before we know who and where the customer is, so it assumes the city of the last visit. */
export async function loadMainScreenAhead(cache: QueryClient): Promise<void> {
  // Until the phone is first unlocked, it doesn't reveal who has signed in.
  const customerId = await getSignedInCustomer().catch(() => undefined);
  if (!customerId) return;
  const variables = { geoCityId: await readLastCity() };
  // Doesn't use the query on the bus, which may not have started yet. Nothing can be archived before these blocks
  // load.
  await loadAhead(cache, {
    queryKey: useMainBlocksQuery.getKey(variables),
    queryFn: useMainBlocksQuery.fetcher(variables),
  });
}
