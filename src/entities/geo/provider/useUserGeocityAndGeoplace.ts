import type { ClientInfo } from '@entities/client';
import { useGetGeoByIdQuery } from '../api/Cities.generated';
import { type GeoCityInfo, type GeoplaceInfo, selectGeoById } from '../geo';
import { useGeoplaceById } from '../useGeoplaceById';

/** Nobody is offered to try again, and until the city is known all requests lack it. */
const retry = 5;

type CurrentGeo = { geoCity?: GeoCityInfo; geoplace?: GeoplaceInfo };

/**
 * Where the customer is now. A city that was loaded before comes from the cache at once. Undefined while the place is
 * loading or cannot be loaded: then the last one stays.
 */
export function useUserGeocityAndGeoplace(
  client: Pick<ClientInfo, 'geoCityId' | 'geoplaceId'> | undefined,
): CurrentGeo | undefined {
  // A district knows its city, which may differ from the one in the customer's record.
  const placeId = client?.geoplaceId;
  const cityId = placeId ? undefined : client?.geoCityId;
  const place = useGeoplaceById(placeId ?? '', { enabled: Boolean(placeId), retry });
  const city = useGetGeoByIdQuery(
    { id: cityId ?? '' },
    { enabled: Boolean(cityId), retry, select: selectGeoById },
  );
  if (!client) return {};
  if (placeId) return place.data;
  return cityId && city.isSuccess ? { geoCity: city.data } : undefined;
}
