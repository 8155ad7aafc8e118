import type { ProfileGeoValue } from '@entities/geo';
import type { FullProfile } from '@entities/profile';
import type { Point } from '@libs/map';

/** HOME means receiving clients, LEAVE visiting them, and REMOTE working remotely. */
export type GeoType = 'HOME' | 'LEAVE' | 'REMOTE';
export type Places = readonly (ProfileGeoValue | null)[];
type ProfileGeoGroup = NonNullable<NonNullable<FullProfile['geo']>[number]>;

/** A specialist's places for one way of working, if they offer it. The list of places can be empty. */
export function findGeoByType(
  geo: FullProfile['geo'] | undefined,
  geoType: GeoType,
): { block: ProfileGeoGroup | null; show: boolean } {
  const block = geo?.find((group) => group?.geoType === geoType) ?? null;
  return { block, show: block !== null };
}

/** The coordinates of the places. Only metro stations have them. */
export const getGeoMetroCoordinates = (items: Places): Point[] =>
  items.flatMap((item) => {
    const { lat, lon } = item?.geoplace?.coordinates ?? {};
    return typeof lat === 'number' && typeof lon === 'number' ? { lat, lon } : [];
  });

export const getFirstGeoMetroCoordinates = (items: Places): Point | undefined =>
  getGeoMetroCoordinates(items)[0];
