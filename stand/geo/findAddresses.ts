// Finds the place meant by an address, even while it is still being typed.
import type { GeoAddress } from '../answers.generated';
import { cityAt, type Direction, houseOn, stationIn, streets, wholeCity, wholeStreet } from './addresses';
import type { Spot } from './centres';
import { cities, countries, type City } from './cities';
import { metro } from './metro';
import { plain } from './search';

/** Abbreviations for types of streets. */
const kinds: Record<string, string> = { ул: 'улица', пер: 'переулок', пр: 'проезд', бул: 'бульвар' };
const wordsOf = (text: string) =>
  plain(text)
    .split(/[\s,.]+/)
    .filter(Boolean)
    .map((word) => kinds[word] ?? word);
const isNumber = (word: string) => /^\d/.test(word);

type Candidate = { name: string; address: (house: number | undefined) => GeoAddress | undefined };

const candidatesIn = (city: City): Candidate[] => [
  ...(Object.keys(streets) as Direction[]).flatMap((direction) =>
    streets[direction].map((name, index) => ({
      name,
      address: (house?: number) =>
        house ? houseOn(city, direction, index, house) : wholeStreet(city, direction, index),
    })),
  ),
  ...(metro[city.id] ?? []).map((station) => ({
    name: `метро ${station.name}`,
    address: () => stationIn(city, station),
  })),
];

/** Streets and stations whose names contain all the words, or words that start with them. Whole words rank higher. */
function findIn(city: City, text: string): GeoAddress[] {
  const words = wordsOf(text);
  const house = Number.parseInt(words.find(isNumber) ?? '', 10) || undefined;
  const sought = words.filter((word) => !isNumber(word));
  if (sought.length === 0) return [];
  return candidatesIn(city)
    .map((candidate) => {
      const own = wordsOf(candidate.name);
      const begun = sought.filter((word) => own.some((each) => each.startsWith(word))).length;
      return { candidate, begun, whole: sought.filter((word) => own.includes(word)).length };
    })
    .filter(({ begun }) => begun === sought.length)
    .toSorted((one, other) => other.whole - one.whole)
    .flatMap(({ candidate }) => candidate.address(house) ?? []);
}

/** The city named in the text, and the text without the city, its region and its country. */
function splitCity(text: string, ownCityId: string | null | undefined) {
  const parts = text.split(/,\s*/);
  const named = cities.find(({ name }) => parts.some((part) => plain(part) === plain(name)));
  const city = named ?? cities.find(({ id }) => id === (ownCityId ?? 'msk'));
  const areas = new Set([...Object.values(countries), named?.name ?? '', named?.region ?? ''].map(plain));
  return { city, rest: parts.filter((part) => !areas.has(plain(part))).join(', ') };
}

/** Best match first. If the text contains no city, searches the customer's own. */
export function findAddresses(text: string, ownCityId?: string | null): GeoAddress[] {
  const { city, rest } = splitCity(text, ownCityId);
  if (!city || !text.trim()) return [];
  return rest ? findIn(city, rest) : [wholeCity(city)];
}

/**
 * The map's search suggestions near a place: the address, followed by the city and its region. `within` limits the
 * search, given as south, west, north and east.
 */
export function suggestAddresses(
  text: string,
  near: Spot,
  [south = -90, west = -180, north = 90, east = 180]: number[] = [],
) {
  const isWithin = ({ lat, lon }: Spot) => lat >= south && lat <= north && lon >= west && lon <= east;
  return findAddresses(text, cityAt(near)?.id)
    .filter((address) => isWithin(address as Spot))
    .slice(0, 10)
    .map(({ lat, lon, name, formatted }) => {
      const [_country, ...parts] = (formatted as string).split(', ');
      const own = name ? (name as string).split(', ').length : 1;
      return {
        title: parts.slice(-own).join(', '),
        subtitle: parts.slice(0, -own).toReversed().join(', '),
        lat,
        lon,
      };
    });
}
