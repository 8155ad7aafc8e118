import type { OrderScreenInfo } from '@entities/order';
import type { Point } from '@libs/map';
import { type StaticMapGeoCodeQuery, useStaticMapGeoCodeQuery } from '../api/StaticMapGeoCode.generated';

export type ExecutionAddress = NonNullable<OrderScreenInfo['executionAddress']>;

export function selectGeocodePoint({ geoCodeOne }: StaticMapGeoCodeQuery): Point | null {
  const { lat, lon } = geoCodeOne ?? {};
  return lat && lon ? { lat, lon } : null;
}

/** Where an address is on the map. It is looked up if the order does not say it. */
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
