import { cities, type City } from './cities';
import { places, type Place } from './places';

/** What can be chosen: a city, or a place in it. */
export type Spot = { city: City; place?: Place };

const cityOf = new Map(cities.map((city) => [city.id, city]));
const spots: Spot[] = [
  ...cities.map((city) => ({ city })),
  ...places.map((place) => ({ city: cityOf.get(place.cityId)!, place })),
];

const latinKeys = "`qwertyuiop[]asdfghjkl;'zxcvbnm,.";
const russianKeys = 'ёйцукенгшщзхъфывапролджэячсмитьбю';

/** What the keys would have written, had the keyboard been the Russian one. */
const asRussian = (text: string) =>
  /[a-z]/.test(text) ? text.replaceAll(/./g, (key) => russianKeys[latinKeys.indexOf(key)] ?? key) : text;

/** As texts are compared: without case, dashes, and the dots of "ё". */
export const plain = (text: string) =>
  asRussian(text.toLowerCase())
    .replaceAll('ё', 'е')
    .replaceAll(/[\s-]+/g, ' ')
    .trim();

/** From the best fit to the poorest. */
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
  /** Where the asker is now. */
  own?: { geoCityId?: string | null; geoplaceId?: string | null } | null;
};

/** The best fit first, then the asker's own country, then the largest. Without a term: the own place, and cities. */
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
