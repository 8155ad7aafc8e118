// What questions let one search: places of the customer's city, and lists of their own.
import type { WizardDatasourceItem } from '../answers.generated';
import { places } from '../geo/places';
import { plain } from '../geo/search';
import type { Context } from '../world';

/** How many are offered before anything is typed, and how many a search finds. */
const most = { offers: 12, found: 20 };

const placesOf = ({ customer }: Context): WizardDatasourceItem[] =>
  places
    .filter(({ cityId }) => cityId === (customer?.cityId ?? 'msk'))
    .map(({ id, name, metro }) => ({
      id,
      label: name,
      role: 'GEO',
      icons: metro?.lines.map(({ color }) => ({ icon: color, geoType: 'metro' })) ?? [],
      comments: metro ? [] : [{ text: 'Район' }],
    }));

const lists: Record<string, (context: Context) => WizardDatasourceItem[]> = {
  'geo/suggest': placesOf,
  'geo/tags': placesOf,
};

/** Without what has been chosen already; names that begin with the text come first. */
export function findInList(
  name: string,
  text: string,
  chosen: { id?: string }[],
  context: Context,
): WizardDatasourceItem[] {
  const items = lists[name]?.(context).filter(({ id }) => chosen.every((answer) => answer.id !== id));
  if (!items) throw new Error(`No list is called ${name}`);
  const sought = plain(text);
  if (!sought) return items.slice(0, most.offers);
  const place = ({ label }: WizardDatasourceItem) => ` ${plain(label as string)}`.indexOf(` ${sought}`);
  return items
    .filter((item) => place(item) >= 0)
    .toSorted((one, other) => place(one) - place(other))
    .slice(0, most.found);
}
