import type { ClientInfo } from '@entities/client';
import { useGetGeoByIdQuery } from '../api/Cities.generated';
import { type GeoCityInfo, type GeoplaceInfo, selectGeoById } from '../geo';
import { useGeoplaceById } from '../useGeoplaceById';

/** There is no retry button for this, and all requests lack the city until it is known. */
const retry = 5;

type CurrentGeo = { geoCity?: GeoCityInfo; geoplace?: GeoplaceInfo };

/**
 * The customer's current place. A city that was loaded before comes from the cache immediately. Undefined while
 * loading or after a failure, in which case the previous place stays.
 */
export function useUserGeocityAndGeoplace(
  client: Pick<ClientInfo, 'geoCityId' | 'geoplaceId'> | undefined,
): CurrentGeo | undefined {
  // A district includes its city, which may differ from the one stored for the customer.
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
