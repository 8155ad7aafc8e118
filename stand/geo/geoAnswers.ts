import type { GeoCity, GeoSuggestion, Query } from '../answers.generated';
import { cities, countries, places, type City, type Place } from './places';

const cityOf = (city: City): GeoCity => ({
  _id: city.id,
  name: city.name,
  hostname: `${city.id}.velto.example`,
  namePrepositional: city.inside,
  oblname: city.region,
  uId: city.country,
  tmzone: city.hoursFromMoscow,
  callcenterPhone: { phone: '+7 495 000-00-00' },
});

export function findCity(id: string | null): GeoCity | null {
  const city = cities.find((each) => each.id === id);
  return city ? cityOf(city) : null;
}

/** What can be chosen: each city, followed by its districts. */
type Spot = { city: City; place?: Place };
const spots = cities.flatMap((city): Spot[] => [
  { city },
  ...places.filter(({ cityId }) => cityId === city.id).map((place) => ({ city, place })),
]);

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
  /** Without a term the customer's own place comes first, then the cities. */
  simpleGeoSelector: ({ term, first, selected }) => {
    const typed = term?.trim().toLowerCase();
    const isSelected = ({ city, place }: Spot) =>
      city.id === selected?.geoCityId && place?.id === (selected.geoplaceId ?? undefined);
    const found = typed
      ? spots.filter(({ city, place }) => (place ?? city).name.toLowerCase().startsWith(typed))
      : [...spots.filter(isSelected), ...spots.filter((spot) => !spot.place && !isSelected(spot))];
    return { edges: found.slice(0, first ?? undefined).map((spot) => ({ node: suggestionOf(spot) })) };
  },
} satisfies Partial<Query>;
