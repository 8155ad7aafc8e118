import { NBSP } from '@core/russian';
import type { ProfileGeoGroup, ProfileGeoValue } from '../answers.generated';
import { chance } from '../chance';
import { cities } from '../geo/cities';
import { places, type Place } from '../geo/places';
import type { Specialist } from './specialists';
import type { Way } from './trades';

const titles: Record<Way, string> = {
  HOME: `Принимает у${NBSP}себя`,
  LEAVE: `Выезжает к${NBSP}клиентам`,
  REMOTE: 'Работает дистанционно',
};

/** Only metro stations have lines and coordinates. */
const valueOf = ({ name, metro }: Pick<Place, 'name' | 'metro'>): ProfileGeoValue =>
  metro
    ? { __typename: 'ProfileGeoValueMetro', text: name, geoplace: metro, mmetro: metro }
    : { __typename: 'ProfileGeoValuePlace', text: name };

/**
 * Where a specialist receives clients: one place, or five for a company. Where they visit clients: a few
 * neighbouring places, or the whole city.
 */
export function placesFor(way: Way, { id, cityId, gender }: Specialist) {
  const city = cities.filter((each) => each.id === cityId);
  const all = places.filter((place) => place.cityId === cityId);
  const stations = all.filter(({ metro }) => metro);
  const known = stations.length > 0 ? stations : all;
  const countAtHome = gender === 'ANY' ? 5 : 1;
  const count = way === 'HOME' ? countAtHome : Math.max(0, Math.floor(10 * chance(id, 'stations')) - 3);
  const start = Math.floor(known.length * chance(id, 'place'));
  const some = known.slice(start, start + count);
  return some.length > 0 ? some : city;
}

export const geoOf = (specialist: Specialist): ProfileGeoGroup[] =>
  specialist.ways.map((way) => ({
    geoType: way,
    title: titles[way],
    values: [
      way === 'REMOTE'
        ? { additional: 'По видеосвязи, по телефону или в переписке' }
        : { values: placesFor(way, specialist).map(valueOf) },
    ],
  }));
