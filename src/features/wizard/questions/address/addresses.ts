// Converts the server's records and address strings for the address question.
import type { AddressSearch } from '@libs/map';
import type { Answer, QuestionYandexGeo } from '../../model';
import { answersOf } from '../../model';
import { sliceRegionFromFullAddress } from '../../sliceRegionFromFullAddress';

export type Point = { lat: number; lon: number };
export type GeoCity = { id: string; name: string; uId: string; coords: Point };

/** An address the customer has used before. */
export type RecentAddressItem = {
  type: 'recent_address';
  /** The region. */
  location: string;
  /** The address within the region. */
  value: string;
  fullAddress: string;
  coords: Point;
  precision: number;
};

/** A search result. Some places have no coordinates until they are chosen. */
export type AddressSuggestItem = Partial<Point> & { text: string; description: string };

const defaultCenter: Point = { lat: 55.753767, lon: 37.620742 };

type GivenPoint = { lat?: number | null; lon?: number | null } | null | undefined;

/** Nobody lives at latitude or longitude 0, so 0 means there are no coordinates. */
const toPoint = (given: GivenPoint): Point | undefined =>
  given?.lat && given.lon ? { lat: given.lat, lon: given.lon } : undefined;

/** A city that lacks one of these fields counts as unknown. */
export function selectGeoCity(city: QuestionYandexGeo['geoCity'] | undefined): GeoCity | undefined {
  const { id, name, uId } = city ?? {};
  const coords = toPoint(city?.coords);
  return id && name && uId && coords ? { id, name, uId, coords } : undefined;
}

/** Contains each place only once. */
export function selectRecentAddresses(
  addresses: QuestionYandexGeo['recentAddresses'] | undefined,
): RecentAddressItem[] {
  const byPlace = new Map<string, RecentAddressItem>();
  for (const entry of addresses ?? []) {
    const coords = toPoint(entry?.coords);
    if (!coords || !entry?.label || byPlace.has(placeKey(coords))) continue;
    const [location, value] = sliceRegionFromFullAddress(entry.label);
    byPlace.set(placeKey(coords), {
      type: 'recent_address',
      location,
      value,
      fullAddress: entry.label,
      coords,
      precision: entry.precision || -1,
    });
  }
  return [...byPlace.values()];
}

export const placeKey = ({ lat, lon }: Point): string => `${lat},${lon}`;

const toCorner = (corner: readonly (number | null)[] | null | undefined): Point => ({
  lat: corner?.[0] ?? 0,
  lon: corner?.[1] ?? 0,
});

export const getYandexSuggestOptions = (
  box: QuestionYandexGeo['boundedByCoords'] | undefined,
  city: GeoCity | undefined,
): AddressSearch => ({
  boundingBox: { southWest: toCorner(box?.lowerCorner), northEast: toCorner(box?.upperCorner) },
  userPosition: city?.coords,
});

/** Removes the country from an address like "Россия, Москва, Лесная улица, 7". */
export const cropCountryFromFullAddress = (fullAddress: string): string =>
  fullAddress.slice(fullAddress.indexOf(', ') + 1).trim();

/** The search lists the most specific part first, while an address lists it last. */
export const reverseLocation = (location: string | undefined): string =>
  (location ?? '').split(', ').toReversed().join(', ');

export function transformYandexSuggest({ text, description, ...place }: AddressSuggestItem) {
  const location = reverseLocation(description);
  return {
    type: 'address',
    value: text,
    location,
    fullAddress: location ? `${location}, ${text}` : text,
    coords: toPoint(place),
  };
}

/** The server's precision is 100 for a house, 80 to 90 for a street, and less for anything larger. */
export function getZoomByPrecision(precision: number | undefined): number {
  if (precision === 100) return 17;
  return precision && precision >= 80 && precision < 100 ? 16 : 15;
}

const firstOf = (values: readonly Answer[]) => answersOf(values, 'AnswerYandexGeo')[0];

/** The address as displayed in the field. */
export function getInitialAddress(values: readonly Answer[]): string {
  const { text = '', useForFallback } = firstOf(values) ?? {};
  return useForFallback ? text : sliceRegionFromFullAddress(text)[1];
}

export const getInitialZoom = (values: readonly Answer[]): number =>
  getZoomByPrecision(firstOf(values)?.precision);

/** The location of the answer, or else of the city, or else the centre of Moscow. */
export const getInitialCenterCoords = (values: readonly Answer[], city: GeoCity | undefined): Point =>
  toPoint(firstOf(values)?.coords) ?? city?.coords ?? defaultCenter;
