// The lists that questions can search: places in the customer's city, and the questionnaire's own lists.
import type { WizardDatasourceItem } from '../answers.generated';
import type { Customer } from '../client/customers';
import { centreOf, kilometres } from '../geo/addresses';
import { cities } from '../geo/cities';
import { places, type Place } from '../geo/places';
import { plain } from '../geo/search';
import type { GivenAnswer, Questionnaire } from './questionnaire';

/** The maximum number of suggestions before anything is typed, and of search results. */
const most = { offers: 14, found: 20 };

const itemOf = ({ id, name, metro }: Place): WizardDatasourceItem => ({
  id,
  label: name,
  role: 'GEO',
  icons: metro?.lines.map(({ color }) => ({ icon: color, geoType: 'metro' })) ?? [],
  comments: metro ? [] : [{ text: 'Район' }],
});

/**
 * Sorted by distance from the last chosen place, or from the centre. Only metro stations have coordinates for this.
 */
function placesNear(chosen: GivenAnswer[], cityId = 'msk'): Place[] {
  const own = places.filter((place) => place.cityId === cityId);
  const isChosen = ({ id }: Place) => chosen.some((answer) => answer.id === id);
  const from =
    own.findLast((place) => place.metro && isChosen(place))?.metro?.coordinates ??
    centreOf(cities.find(({ id }) => id === cityId)!);
  const distance = ({ metro }: Place) => (metro ? kilometres(metro.coordinates, from) : 4);
  return own.toSorted((one, other) => distance(one) - distance(other));
}

type Asker = { lists: Questionnaire['lists']; customer: Customer | undefined };

function itemsOf(name: string, chosen: GivenAnswer[], { lists, customer }: Asker): WizardDatasourceItem[] {
  if (name === 'geo/suggest' || name === 'geo/tags')
    return placesNear(chosen, customer?.cityId ?? undefined).map(itemOf);
  const list = lists?.[name];
  if (!list) throw new Error(`No list is called ${name}`);
  return list.split(', ').map((label) => ({ id: label, label, icons: [], comments: [] }));
}

/** Excludes items already chosen. The text itself comes first, and then names that start with it. */
export function findInList(
  name: string,
  text: string,
  chosen: GivenAnswer[],
  asker: Asker,
): WizardDatasourceItem[] {
  const items = itemsOf(name, chosen, asker).filter(({ id }) => chosen.every((answer) => answer.id !== id));
  const sought = plain(text);
  if (!sought) return items.slice(0, most.offers);
  const nameOf = ({ label }: WizardDatasourceItem) => plain(label as string);
  const isWhole = (item: WizardDatasourceItem) => Number(nameOf(item) === sought);
  const placeIn = (item: WizardDatasourceItem) => ` ${nameOf(item)}`.indexOf(` ${sought}`);
  return items
    .filter((item) => placeIn(item) >= 0)
    .toSorted((one, other) => isWhole(other) - isWhole(one) || placeIn(one) - placeIn(other))
    .slice(0, most.found);
}
