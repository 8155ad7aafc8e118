import { useQueryClient } from '@tanstack/react-query';
import { getSignedInCustomer, isSignedIn, requireCustomer } from '@core/network';
import { useClient, useClientOptimisticUpdate, useSetClientDataStringMutation } from '@entities/client';
import { showFailure } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';

type Write = {
  clientId: string;
  value: string | null;
  /** The customer who was signed in when the choice was made. */
  customerId: string | undefined;
};

const mutationKey = useSetClientDataStringMutation.getKey();

/** Writes to the same value run one after another, so that a slow one can't overwrite a later choice. */
function useWriteValue(key: 'GEO' | 'GEOPLACE') {
  const cache = useQueryClient();
  const updateClient = useClientOptimisticUpdate();
  // Doesn't use `useMutation`, because nothing here needs to render while a write is in progress.
  const mutation = {
    scope: { id: key },
    mutationKey,
    async mutationFn({ clientId, value, customerId }: Write) {
      await requireCustomer(customerId); // somebody else may have signed in before its turn comes
      return useSetClientDataStringMutation.fetcher({ clientId, key, value })();
    },
    onSuccess(_answer: unknown, { clientId, value }: Write) {
      updateClient(key === 'GEO' ? 'geoCityId' : 'geoplaceId', value, clientId);
    },
    // Also after a failure: the server may have saved the value even if we never received its response.
    onSettled: () => void cache.invalidateQueries({ queryKey: useClient.getKey() }),
  };
  return async (clientId: string, value: string | null) =>
    cache
      .getMutationCache()
      .build(cache, mutation)
      .execute({ clientId, value, customerId: await getSignedInCustomer() });
}

/** Saves the customer's city and district at the same time. Fails if the server rejects either of them. */
export function useWriteUserGeo() {
  const writeCity = useWriteValue('GEO');
  const writePlace = useWriteValue('GEOPLACE');
  return ({ geoCityId, geoplaceId }: GeoChoice, clientId: string) =>
    Promise.all([writeCity(clientId, geoCityId), writePlace(clientId, geoplaceId ? `${geoplaceId}` : null)]);
}

/**
 * Saves the customer's choice. It doesn't wait for the server: the customer immediately sees that the city has
 * changed.
 */
export function useSetUserGeo() {
  const write = useWriteUserGeo();
  const save = async (choice: GeoChoice, clientId: string) => {
    const customerId = await getSignedInCustomer();
    try {
      await write(choice, clientId);
    } catch {
      // The customer believes that it worked, so show them a failure, but not to somebody who has signed in since.
      if (await isSignedIn(customerId)) showFailure();
    }
  };
  return async (choice: GeoChoice, clientId: string): Promise<void> => void save(choice, clientId);
}
