// Finds addresses and coordinates. Looking up a place never throws: failures are logged here.
import { logger } from '@core/logger';
import { type AddressSearch, suggestWithCoords } from '@libs/map';
import { useGeoCodeQuery } from '../../api/GeoCode.generated';
import { useReverseGeoCodeQuery } from '../../api/ReverseGeoCode.generated';
import type { AddressSuggestItem, Point } from './addresses';

/** Precision 0 means the place wasn't found, and these are the previously known coordinates. */
export type GeocodeAddressResult = { coordinates: Point; precision: number; radius: number };
export type GeocodePointResult = { address: string; fullAddress: string; precision: number; radius: number };

export async function yandexSuggestWithCoords(
  text: string,
  options: AddressSearch,
): Promise<AddressSuggestItem[]> {
  const found = await suggestWithCoords(text, options);
  return found
    .filter(({ lat, lon, uri }) => (lat && lon) || uri)
    .map(({ title, subtitle, lat, lon }) => ({ lat, lon, text: title, description: subtitle }));
}

export async function geocodeAddress(
  asked: { address: string; gityId?: string },
  fallback: Point,
): Promise<GeocodeAddressResult> {
  try {
    const { geoCodeOne } = await useGeoCodeQuery.fetcher(asked)();
    if (!geoCodeOne) throw new Error('Empty GeoCode result');
    const { lat, lon, precision, addressRadius } = geoCodeOne;
    return { coordinates: { lat, lon }, precision, radius: addressRadius || 0 };
  } catch (error) {
    logger.error(
      { tags: ['#wizard'], error, event: { action: 'getFromGeoCodeService' } },
      'Empty receiving coordinates by address from Geocoder service',
    );
    return { coordinates: fallback, precision: 0, radius: 0 };
  }
}

export async function geocodePoint({ lat, lon }: Point): Promise<GeocodePointResult | null> {
  try {
    const { reverseGeoOne } = await useReverseGeoCodeQuery.fetcher({ lat, lon })();
    // A place without an address is of no use, because nobody could go there.
    if (!reverseGeoOne?.fullAddress) throw new Error('Empty reverseGeoOne result');
    const { address, fullAddress, precision, radius } = reverseGeoOne;
    return { address: address || fullAddress, fullAddress, precision, radius: radius || 0 };
  } catch (error) {
    logger.error(
      { tags: ['#wizard'], error, event: { action: 'getFromGeoCodeService', category: 'wizard' } },
      'Error receiving address by coordinates from Geocoder service',
    );
    return null;
  }
}
