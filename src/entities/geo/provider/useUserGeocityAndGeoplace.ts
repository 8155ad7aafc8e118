import { useClient } from '@entities/client';
import { useGetGeoByIdQuery } from '../api/Cities.generated';
import { type GeoCityInfo, type GeoplaceInfo, selectGeoById } from '../geo';
import { useGeoplaceById } from '../useGeoplaceById';

type CurrentGeo = { geoCity?: GeoCityInfo; geoplace?: GeoplaceInfo };

/**
 * Where the customer is now, by what the cache holds: a city chosen before is there at once. Nothing while the server
 * has not said it, or fails to: then the last one holds.
 */
export function useUserGeocityAndGeoplace(): CurrentGeo | undefined {
  const { data: client } = useClient();
  // A district knows its city, which may be another than the one in the customer's record.
  const placeId = client?.geoplaceId;
  const cityId = placeId ? undefined : client?.geoCityId;
  const place = useGeoplaceById(placeId ?? '', { enabled: Boolean(placeId) });
  const city = useGetGeoByIdQuery({ id: cityId ?? '' }, { enabled: Boolean(cityId), select: selectGeoById });
  if (!client) return {};
  if (placeId) return place.data;
  return cityId && city.isSuccess ? { geoCity: city.data } : undefined;
}
