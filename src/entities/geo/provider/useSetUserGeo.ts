import { useQueryClient } from '@tanstack/react-query';
import { usePersistCallback } from '@core/hooks';
import { useClient, useClientOptimisticUpdate, useSetClientDataStringMutation } from '@entities/client';
import type { GeoChoice } from '../geo';
import { showFailure } from '../showFailure';

/** Writes the customer's city and district, both at once. Fails when the server does not take one of them. */
export function useWriteUserGeo() {
  const cache = useQueryClient();
  const updateClient = useClientOptimisticUpdate();
  const { mutateAsync: write } = useSetClientDataStringMutation({
    onSuccess(_answer, { key, value = null }) {
      updateClient(key === 'GEO' ? 'geoCityId' : 'geoplaceId', value);
      void cache.invalidateQueries({ queryKey: useClient.getKey() });
    },
  });
  return usePersistCallback(({ geoCityId, geoplaceId }: GeoChoice, clientId: string) =>
    Promise.all([
      write({ clientId, key: 'GEO', value: geoCityId }),
      write({ clientId, key: 'GEOPLACE', value: geoplaceId ? `${geoplaceId}` : null }),
    ]),
  );
}

/** The customer's own choice. Nobody waits for the server: by the time it answers, the choice counts as made. */
export function useSetUserGeo() {
  const write = useWriteUserGeo();
  return usePersistCallback(async (choice: GeoChoice, clientId: string): Promise<void> => {
    // The customer has been told of a success, so any failure has to be told too.
    write(choice, clientId).catch(() => showFailure());
  });
}
