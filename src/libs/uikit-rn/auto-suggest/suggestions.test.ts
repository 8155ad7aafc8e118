import { expect, it } from 'vitest';
import { getHighlightedParts, getItemKey, getSuggestions, GetSuggestionsMode } from './suggestions';

const { contains, startsWith } = GetSuggestionsMode;
const cities = [{ text: 'Москва' }, { text: 'Мосфильм' }, { text: 'Химки, Москва', highlight: '[Химки]' }];

it.each([
  ['from the start', ' мос', {}, ['Москва', 'Мосфильм']],
  ['anywhere', 'МОС', { mode: contains }, ['Москва', 'Мосфильм', 'Химки, Москва']],
  ['nothing', 'ква', { mode: startsWith }, []],
])('finds %s, whatever the case', (_where, query, options, texts) => {
  const found = getSuggestions(query, cities, options);
  expect(found.map(({ text }) => text)).toEqual(texts);
});

it('highlights the first match, or removes the highlight that an item had', () => {
  const highlights = (withHighlighting: boolean) =>
    getSuggestions('мос', cities, { mode: contains, withHighlighting }).map(({ highlight }) => highlight);
  expect(highlights(true)).toEqual(['[Мос]ква', '[Мос]фильм', 'Химки, [Мос]ква']);
  expect(highlights(false)).toEqual([undefined, undefined, undefined]);
});

it('returns the list itself for a blank query, and refuses an unknown mode', () => {
  expect(getSuggestions('  ', cities, { mode: contains })).toBe(cities);
  expect(() => getSuggestions('м', cities, { mode: 'FUZZY' as 'CONTAINS' })).toThrow('unsupported mode');
});

it.each([
  [{ key: 'k', id: 1 }, 'k'],
  [{ id: 0, _id: '', index: 7 }, 7],
  [{ id: 0 }, '3'],
])('takes the first key that is set in %o', (identity, key) => {
  expect(getItemKey({ text: '', ...identity }, 3)).toBe(key);
});

it.each([
  [undefined, undefined],
  ['', undefined],
  ['[]', undefined],
  ['Москва', ['Москва']],
  ['[Мос]ква', ['*Мос', 'ква']],
  ['Мос[ква', ['Мос', 'ква']],
  ['а]б\nв[г\nд]', ['а', 'б\nв', 'г\nд']],
  ['[[а]б', ['*а', 'б']],
])('cuts "%s" into %j', (highlight, parts) => {
  const cut = getHighlightedParts(highlight)?.map(({ highlighted, text }) => (highlighted ? '*' : '') + text);
  expect(cut).toEqual(parts);
});
