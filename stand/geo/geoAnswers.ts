import type { GeoCity, GeoSuggestion, Query } from '../answers.generated';
import { addressAt, centreOf } from './addresses';
import { cities, countries, type City } from './cities';
import { findAddresses } from './findAddresses';
import { places } from './places';
import { findSpots, type Spot } from './search';

const cityOf = (city: City): GeoCity => ({
  _id: city.id,
  name: city.name,
  hostname: (_args, { origin }) => new URL(origin).host, // the stand also serves the website's pages
  namePrepositional: city.inside,
  oblname: city.region,
  uId: city.country,
  tmzone: city.hoursFromMoscow,
  callcenterPhone: { phone: '+7 495 000-00-00' },
  coords: centreOf(city),
});

export function findCity(id: string | null): GeoCity | null {
  const city = cities.find((each) => each.id === id);
  return city ? cityOf(city) : null;
}

const suggestionOf = ({ city, place }: Spot): GeoSuggestion => ({
  name: place?.name ?? city.name,
  geoCityId: city.id,
  geoplaceId: place?.id,
  regionName: place ? city.name : city.region,
  countryName: countries[city.country],
  countryId: city.country,
});

export const geoAnswers = {
  geoCities: ({ id }) => (id ?? []).map((each) => findCity(each)),
  geoplacesByIds: ({ ids }) =>
    places
      .filter(({ id }) => ids?.includes(id))
      .map(({ id, name, cityId }) => ({ _id: id, name, geoCity: findCity(cityId) })),
  geoIpInfo: (_args, { world }) => ({
    geoIp: { country: 'ru', region: null },
    gity: findCity(world.networkCityId),
    usedDefaultGity: false,
  }),
  geoCodeOne: ({ address, gityId }) => findAddresses(address, gityId)[0] ?? null,
  reverseGeoOne: (spot) => addressAt(spot),
  simpleGeoSelector: ({ term, first, geoCountryId, selected }) => {
    const found = findSpots({ term, country: geoCountryId, own: selected });
    return { edges: found.slice(0, first ?? undefined).map((spot) => ({ node: suggestionOf(spot) })) };
  },
} satisfies Partial<Query>;
