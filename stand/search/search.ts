// Finds services and specialists for a text, even while it is still being typed.
import type { TolmHit, TolmTag } from '../answers.generated';
import { findSuitable } from '../profile/suitable';
import { type Service, services, trades } from '../profile/trades';
import type { World } from '../world';
import { stemOf, synonymsOf, typedWords, wordsOf } from './words';

type Asked = {
  query: string;
  /** The text is complete, so beginnings of words don't match. */
  isWhole?: boolean;
  projects?: readonly string[] | null;
  cityId?: string;
};

/** How well a typed word matches a name. 0 means not at all. */
function fitOf(word: string, name: string[], { isWhole }: Asked): number {
  const stem = stemOf(word);
  if (name.some((each) => stemOf(each) === stem)) return 4;
  if (!isWhole && name.some((each) => each.startsWith(word))) return 3;
  if (!isWhole && stem.length > 3 && name.some((each) => each.startsWith(stem))) return 2;
  const others = synonymsOf(word);
  return name.some((each) => others.includes(stemOf(each))) ? 1 : 0;
}

/** Puts the matching parts into square brackets. */
const highlight = (name: string, typed: string[]) =>
  name
    .split(' ')
    .map((part) => {
      const [own = ''] = wordsOf(part);
      const begun = typed
        .flatMap((word) => [word, stemOf(word)])
        .filter((beginning) => own.startsWith(beginning))
        .toSorted((one, other) => other.length - one.length)[0];
      return begun ? `[${part.slice(0, begun.length)}]${part.slice(begun.length)}` : part;
    })
    .join(' ');

/** The most popular services, then something from each trade. */
export const popularIds = ['31000', '22101', '40100', '22301', '22200'];
const popular: Service[] = [
  ...popularIds.flatMap((popularId) => services.filter(({ id }) => id === popularId)),
  ...Array.from({ length: 10 }, (_, place) =>
    Object.values(trades).flatMap((trade) => trade.services.slice(place, place + 1)),
  )
    .flat()
    .filter(({ id }) => !popularIds.includes(id)),
];

/** Lets services be found by the name of the profession. */
const titles = new Map(
  Object.values(trades).flatMap(({ title, services: own }) =>
    own.map(({ id }) => [id, wordsOf(title[0])] as const),
  ),
);
const isTitle = (word: string, { id }: Service) =>
  titles.get(id)!.some((each) => stemOf(each) === stemOf(word) || (word.length > 3 && each.startsWith(word)));

/** Best match first. */
export function findServices(asked: Asked): Service[] {
  const typed = typedWords(asked.query);
  const known = popular.filter(({ project }) => asked.projects?.includes(project) ?? true);
  if (typed.length === 0) return asked.isWhole ? [] : known;
  const found = known
    .map((service) => {
      const name = wordsOf(service.name);
      const fits = typed.map(
        (word) => fitOf(word, name, asked) || (!asked.isWhole && isTitle(word, service) ? 0.5 : 0),
      );
      return {
        service,
        known: fits.filter(Boolean).length,
        fit: fits.reduce((sum, fit) => sum + fit, 0) + (name[0]?.startsWith(typed[0]!) ? 1 : 0),
      };
    })
    .filter((each) => each.known >= (asked.isWhole ? typed.length : Math.min(typed.length / 2, 2)));
  const most = Math.max(...found.map((each) => each.known));
  return found
    .filter((each) => each.known === most)
    .toSorted((one, other) => other.fit - one.fit)
    .map(({ service }) => service);
}

export const serviceHits = (asked: Asked): TolmHit[] =>
  findServices(asked).map(({ id, name, project }) => ({
    text: name,
    highlighted: highlight(name, typedWords(asked.query)),
    entities: [{ id, kind: 'service', source: 'catalogue', project: [project] }],
  }));

/** Specialists can only be found by name. */
export function profileHits(world: World, asked: Asked): TolmHit[] {
  const typed = wordsOf(asked.query);
  if (typed.length === 0) return [];
  return findSuitable(world.specialists, { cityId: asked.cityId ?? 'msk', serviceIds: [] })
    .map(({ id, name, surname, trade }) => ({
      id,
      name: `${name} ${surname}`.trim(),
      project: trades[trade].services[0]!.project,
    }))
    .filter(({ name, project }) => {
      const own = wordsOf(name);
      return (
        (asked.projects?.includes(project) ?? true) &&
        (asked.isWhole
          ? own.join(' ') === typed.join(' ')
          : typed.every((word) => own.some((each) => each.startsWith(word))))
      );
    })
    .map(({ id, name, project }) => ({
      text: name,
      highlighted: highlight(name, typed),
      entities: [{ id, kind: 'profile', source: 'specialists', project: [project] }],
    }));
}

/** Other names for a job, and similar jobs. */
export function tagsFor(query: string): TolmTag[] {
  const found = findServices({ query });
  const similar = popular.filter(({ project }) => project === found[0]?.project);
  const names = new Set([...found, ...similar].map(({ name }) => name));
  return [...names]
    .filter((name) => name.toLowerCase() !== query.trim().toLowerCase())
    .slice(0, 6)
    .map((name) => ({ ahead: name, text: name }));
}
