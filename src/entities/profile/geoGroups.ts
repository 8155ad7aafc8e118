import type { ListingProfileGeoFragmentFragment } from './api/ListingProfiles.generated';

/** A place where a specialist works. */
export type ListingProfileGeoItem = {
  geoItemText: string;
  /** Only of metro stations: hex digits without a number sign, one colour a line. */
  metroLinesColors?: string[];
};

/** One way of working, like visits to the customer, with its places. */
export type ListingProfileGeoGroup = {
  title: string;
  /** "REMOTE" marks remote work; its title says everything. */
  geoType: string;
  geoItems: ListingProfileGeoItem[];
};

type Place = {
  text: string | null;
  /** Stations carry it even when nothing is known of their lines; other places never do. */
  mmetro?: { lines: ({ color: string | null } | null)[] | null } | null;
};

function toGeoItem(place: Place): ListingProfileGeoItem {
  const geoItemText = place.text ?? '';
  if (place.mmetro === undefined) return { geoItemText };
  return { geoItemText, metroLinesColors: (place.mmetro?.lines ?? []).flatMap((line) => line?.color || []) };
}

export const selectListingProfileGeoGroup = (
  groups: readonly (ListingProfileGeoFragmentFragment | null)[] | null | undefined,
): ListingProfileGeoGroup[] =>
  (groups ?? []).flatMap((group) =>
    group
      ? {
          title: group.title ?? '',
          geoType: group.geoType ?? '',
          geoItems: (group.values ?? []).flatMap((block) =>
            (block?.values ?? []).flatMap((place) => (place ? toGeoItem(place) : [])),
          ),
        }
      : [],
  );
