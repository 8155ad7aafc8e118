import type { ProfileGeoValue } from '@entities/geo';
import type { FullProfile } from '@entities/profile';
import type { Point } from '@libs/map';

/** HOME receives clients, LEAVE goes to them, REMOTE works from afar. */
export type GeoType = 'HOME' | 'LEAVE' | 'REMOTE';
export type Places = readonly (ProfileGeoValue | null)[];
type ProfileGeoGroup = NonNullable<NonNullable<FullProfile['geo']>[number]>;

/** How a specialist works in one of the ways, if at all. Such a group may name no place. */
export function findGeoByType(
  geo: FullProfile['geo'] | undefined,
  geoType: GeoType,
): { block: ProfileGeoGroup | null; show: boolean } {
  const block = geo?.find((group) => group?.geoType === geoType) ?? null;
  return { block, show: block !== null };
}

/** Where the places are. Only metro stations tell it. */
export const getGeoMetroCoordinates = (items: Places): Point[] =>
  items.flatMap((item) => {
    const { lat, lon } = item?.geoplace?.coordinates ?? {};
    return typeof lat === 'number' && typeof lon === 'number' ? { lat, lon } : [];
  });

export const getFirstGeoMetroCoordinates = (items: Places): Point | undefined =>
  getGeoMetroCoordinates(items)[0];
