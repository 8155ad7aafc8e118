import { useQueryClient } from '@tanstack/react-query';
import { getSignedInCustomer, isAbortError, requireCustomer } from '@core/network';
import { useClient, useClientOptimisticUpdate, useSetClientDataStringMutation } from '@entities/client';
import { showFailure } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';

type Write = {
  clientId: string;
  value: string | null;
  /** Who was signed in when the choice was made. */
  customerId: string | undefined;
};

/** Writes of one value take turns. Otherwise a slow one could overwrite the choice that came after it. */
function useWriteValue(key: 'GEO' | 'GEOPLACE') {
  const cache = useQueryClient();
  const updateClient = useClientOptimisticUpdate();
  // Not with `useMutation`: nothing here is drawn anew while a write is under way.
  const mutation = {
    scope: { id: key },
    mutationKey: useSetClientDataStringMutation.getKey(),
    async mutationFn({ clientId, value, customerId }: Write) {
      await requireCustomer(customerId); // its turn may come when somebody else has signed in
      return useSetClientDataStringMutation.fetcher({ clientId, key, value })();
    },
    onSuccess(_answer: unknown, { clientId, value }: Write) {
      updateClient(key === 'GEO' ? 'geoCityId' : 'geoplaceId', value, clientId);
    },
    // After a failure too: the server may have saved the value, and only its answer was lost.
    onSettled: () => void cache.invalidateQueries({ queryKey: useClient.getKey() }),
  };
  return async (clientId: string, value: string | null) =>
    cache
      .getMutationCache()
      .build(cache, mutation)
      .execute({ clientId, value, customerId: await getSignedInCustomer() });
}

/** Writes the customer's city and district, both at once. Fails when the server does not take one of them. */
export function useWriteUserGeo() {
  const writeCity = useWriteValue('GEO');
  const writePlace = useWriteValue('GEOPLACE');
  return ({ geoCityId, geoplaceId }: GeoChoice, clientId: string) =>
    Promise.all([writeCity(clientId, geoCityId), writePlace(clientId, geoplaceId ? `${geoplaceId}` : null)]);
}

/**
 * Saves the customer's own choice. Nobody waits for the server: the customer is told at once that the city has changed.
 */
export function useSetUserGeo() {
  const write = useWriteUserGeo();
  return async (choice: GeoChoice, clientId: string): Promise<void> => {
    // The customer believes that it worked, so a failure has to be shown, but not to whoever has signed in since.
    write(choice, clientId).catch((error: unknown) => isAbortError(error) || showFailure());
  };
}
