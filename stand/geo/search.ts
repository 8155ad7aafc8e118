import { cities, type City } from './cities';
import { places, type Place } from './places';

/** A place that can be chosen: a city, or part of one. */
export type Spot = { city: City; place?: Place };

const cityOf = new Map(cities.map((city) => [city.id, city]));
const spots: Spot[] = [
  ...cities.map((city) => ({ city })),
  ...places.map((place) => ({ city: cityOf.get(place.cityId)!, place })),
];

const latinKeys = "`qwertyuiop[]asdfghjkl;'zxcvbnm,.";
const russianKeys = 'ёйцукенгшщзхъфывапролджэячсмитьбю';

/** What the same keys would have typed on a Russian keyboard. */
const asRussian = (text: string) =>
  /[a-z]/.test(text) ? text.replaceAll(/./g, (key) => russianKeys[latinKeys.indexOf(key)] ?? key) : text;

/** Normalises a text for comparison: lower case, no dashes, and "е" instead of "ё". */
export const plain = (text: string) =>
  asRussian(text.toLowerCase())
    .replaceAll('ё', 'е')
    .replaceAll(/[\s-]+/g, ' ')
    .trim();

/** From the best match to the weakest. */
function fitsOf({ city, place }: Spot, term: string): boolean[] {
  const name = plain((place ?? city).name);
  return [
    name === term,
    name.startsWith(term),
    name.includes(` ${term}`),
    name.includes(term),
    !place && plain(city.region).includes(term),
  ];
}

type Asked = {
  term?: string | null;
  country?: string | null;
  /** The customer's current place. */
  own?: { geoCityId?: string | null; geoplaceId?: string | null } | null;
};

/**
 * Sorted by how well they match, then by whether they are in the customer's country, then by size. Without a search
 * term, returns the customer's own place and other cities.
 */
export function findSpots({ term, country, own }: Asked): Spot[] {
  const sought = plain(term ?? '');
  const isOwn = ({ city, place }: Spot) =>
    city.id === own?.geoCityId && place?.id === (own.geoplaceId ?? undefined);
  return spots
    .map((spot) => ({
      spot,
      rank: (sought ? fitsOf(spot, sought) : [isOwn(spot), !spot.place]).indexOf(true),
      isAbroad: Boolean(country) && spot.city.country !== country,
    }))
    .filter(({ rank }) => rank >= 0)
    .toSorted((a, b) => a.rank - b.rank || Number(a.isAbroad) - Number(b.isAbroad))
    .map(({ spot }) => spot);
}
