import { expect, it } from 'vitest';
import type { TolmQuery } from './api/Tolm.generated';
import { KNOWN_PROJECTS } from './projects';
import { createTolmVariablesForFullSuggests, createTolmVariablesForService, tolmSelector } from './tolm';

it.each([
  [{}, { project: KNOWN_PROJECTS }],
  [{ projectId: '', city: null }, { project: KNOWN_PROJECTS }],
  [
    { projectId: 'vr', city: { id: 'msk' } },
    { project: ['vr'], city: ['msk'] },
  ],
])('searches where %o says', (place, condition) => {
  expect(createTolmVariablesForService({ query: 'а', kind: 'service', ...place }).conditions).toEqual([
    { score: 1, kind: ['service'], ...condition },
  ]);
  expect(createTolmVariablesForFullSuggests({ query: 'а', mode: 'multisearch', size: 1, ...place })).toEqual({
    query: 'а',
    mode: 'multisearch',
    size: 1,
    ...condition,
  });
});

it('makes a row of each thing that a text may mean', () => {
  const entity = (id: string) => ({ id, kind: 'service', source: null, project: ['vr'] });
  const hit = (text: string | null, ...ids: string[]) => ({
    text,
    highlighted: null,
    entities: ids.map(entity),
  });
  const found = (hits: ReturnType<typeof hit>[] | null): TolmQuery => ({ tolm2: { hits, tags: null } });
  const rows = tolmSelector(found([hit('Гитара', '1', '2'), hit('', '3'), hit('Вокал')]));
  expect(rows.map(({ text, entity: { id } = entity('') }) => `${text} ${id}`)).toEqual([
    'Гитара 1',
    'Гитара 2',
  ]);
  for (const empty of [undefined, { tolm2: null }, found(null)]) expect(tolmSelector(empty)).toEqual([]);
});
