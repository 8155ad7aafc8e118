import type { ListingProfileGeoFragmentFragment } from './api/ListingProfiles.generated';

/** A place where a specialist works. */
export type ListingProfileGeoItem = {
  geoItemText: string;
  /** Only for metro stations: one hexadecimal colour per line, without "#". */
  metroLinesColors?: string[];
};

/** A way of working, such as visiting the customer, with its places. */
export type ListingProfileGeoGroup = {
  title: string;
  /** "REMOTE" means remote work, for which the title is sufficient. */
  geoType: string;
  geoItems: ListingProfileGeoItem[];
};

type Place = {
  text: string | null;
  /** Stations always have this field, even if their lines are unknown. Other places never do. */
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
