import { mapSearch } from '@core/endpoints';
import type { Point } from '@platform/map';
import { request } from '@platform/network';

export type AddressSearch = {
  /** Where to search. A box without a size means everywhere. */
  boundingBox: { southWest: Point; northEast: Point };
  /** Nearby results come first. */
  userPosition?: Point;
};

/** If it has no coordinates, it has an address that the map service can look up. */
export type FoundAddress = { title: string; subtitle: string; uri?: string; lat?: number; lon?: number };

/** Suggests addresses for a text that is still being typed, best match first. */
export async function suggestWithCoords(
  text: string,
  { boundingBox: { southWest, northEast }, userPosition }: AddressSearch,
): Promise<FoundAddress[]> {
  const asked = new URLSearchParams({ text });
  if (userPosition) asked.set('near', `${userPosition.lat},${userPosition.lon}`);
  if (southWest.lat !== northEast.lat && southWest.lon !== northEast.lon)
    asked.set('within', [southWest.lat, southWest.lon, northEast.lat, northEast.lon].join(','));
  const response = await request(`${mapSearch}?${asked.toString()}`);
  if (!response.ok) throw new Error(`The search for addresses answers with ${response.status}`);
  return (await response.json()) as FoundAddress[];
}
