import type { QueryClient } from '@tanstack/react-query';
import { loadAhead } from '@core/gql/loadAhead';
import { getSignedInCustomer } from '@core/network';
import { useMainBlocksQuery } from './api/MainBlocks.generated';
import { readLastCity } from './lastCity';

/** Before it is known who the customer is and where, so it counts on the city of the last time. */
export async function loadMainScreenAhead(cache: QueryClient): Promise<void> {
  // Before a phone is first unlocked, it does not say who has signed in.
  const customerId = await getSignedInCustomer().catch(() => undefined);
  if (!customerId) return;
  const variables = { geoCityId: await readLastCity() };
  // Not the query on the bus, which may not have started yet. There is nothing to archive before these blocks are there.
  await loadAhead(cache, {
    queryKey: useMainBlocksQuery.getKey(variables),
    queryFn: useMainBlocksQuery.fetcher(variables),
  });
}
