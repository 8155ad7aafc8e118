import { useQueryClient } from '@tanstack/react-query';
import { useClient, useClientOptimisticUpdate, useSetClientDataStringMutation } from '@entities/client';
import { showFailure } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';

/** Writes of one value take turns. Otherwise a slow one could overwrite the choice that came after it. */
function useWriteValue(key: 'GEO' | 'GEOPLACE') {
  const cache = useQueryClient();
  const updateClient = useClientOptimisticUpdate();
  const { mutateAsync } = useSetClientDataStringMutation({
    scope: { id: key },
    onSuccess(_answer, { value = null, clientId }) {
      updateClient(key === 'GEO' ? 'geoCityId' : 'geoplaceId', value, clientId);
    },
    // After a failure too: the server may have saved the value, and only its answer was lost.
    onSettled: () => void cache.invalidateQueries({ queryKey: useClient.getKey() }),
  });
  return (clientId: string, value: string | null) => mutateAsync({ clientId, key, value });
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
    // The customer believes that it worked, so a failure has to be shown.
    write(choice, clientId).catch(() => showFailure());
  };
}
