import type { OrderScreenInfo } from '@entities/order';
import type { Point } from '@libs/map';
import { type StaticMapGeoCodeQuery, useStaticMapGeoCodeQuery } from '../api/StaticMapGeoCode.generated';

export type ExecutionAddress = NonNullable<OrderScreenInfo['executionAddress']>;

export function selectGeocodePoint({ geoCodeOne }: StaticMapGeoCodeQuery): Point | null {
  const { lat, lon } = geoCodeOne ?? {};
  return lat && lon ? { lat, lon } : null;
}

/** The address's position on the map, if it has one. It is looked up if the order doesn't contain it. */
export function useExecutionAddressGeoMap({ addressFull, coords }: ExecutionAddress) {
  const isUnknown = !coords && Boolean(addressFull);
  const query = useStaticMapGeoCodeQuery(
    { address: addressFull ?? '' },
    {
      select: selectGeocodePoint,
      notifyOnChangeProps: ['data', 'isFetched'],
      enabled: isUnknown,
    },
  );
  const isFetched = !isUnknown || query.isFetched;
  const addressPoint = coords ?? query.data;
  return { isFetched, addressPoint, hasMap: !isFetched || Boolean(addressPoint) };
}
