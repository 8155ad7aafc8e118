import type { OrderScreenInfo } from '@entities/order';
import type { Point } from '@libs/map';
import { type StaticMapGeoCodeQuery, useStaticMapGeoCodeQuery } from '../api/StaticMapGeoCode.generated';

export type ExecutionAddress = NonNullable<OrderScreenInfo['executionAddress']>;

export function selectGeocodePoint({ geoCodeOne }: StaticMapGeoCodeQuery): Point | null {
  const { lat, lon } = geoCodeOne ?? {};
  return lat && lon ? { lat, lon } : null;
}

/** The address's position on the map. It is looked up if the order doesn't contain it. */
export function useExecutionAddressGeoMap({ addressFull, coords }: ExecutionAddress) {
  const { data, isFetched } = useStaticMapGeoCodeQuery(
    { address: addressFull ?? '' },
    {
      select: selectGeocodePoint,
      notifyOnChangeProps: ['data', 'isFetched'],
      enabled: !coords && Boolean(addressFull),
    },
  );
  return { isFetched: isFetched || Boolean(coords), addressPoint: coords ?? data };
}
