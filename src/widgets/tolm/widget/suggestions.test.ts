import { expect, it } from 'vitest';
import { composeSuggestions, getSuggestionsListTitle, type SuggestionRow } from './suggestions';

const row = (kind: string, id: number): SuggestionRow => ({
  text: `${kind} ${id}`,
  whiteModeSuggest: false,
  entity: { id: `${id}`, kind, project: ['vr'] },
});
const rows = (kind: string, count: number) => Array.from({ length: count }, (_, id) => row(kind, id));

const compose = (services: number, profiles: number, others: object = {}) =>
  composeSuggestions({
    tolmData: { service: rows('service', services), profile: rows('profile', profiles) },
    inputValue: 'кран',
    profileServicesSuggests: rows('own', 3),
    suggestionsHaveBeenShown: true,
    profileAvatars: {},
    ...others,
  });

const own = { needWhiteModeSuggest: true };
it.each([
  ['services, then specialists', compose(2, 1), 'service service profile'],
  ['own words between them', compose(1, 1, own), 'service words profile'],
  ['no own words without a word', compose(1, 1, { ...own, inputValue: '' }), 'service profile'],
  ['own words last of 20, however many match', compose(30, 5, own), `${'service '.repeat(19)}words`],
  ['20 services and no specialist', compose(30, 5), 'service '.repeat(20).trim()],
  ['specialists in what is left', compose(18, 5), `${'service '.repeat(18)}profile profile`],
  ['nothing before there is a reason', compose(2, 1, { suggestionsHaveBeenShown: false }), ''],
  [
    "a specialist's own services at first",
    compose(2, 0, { inputValue: '', chosenSpecId: '1' }),
    'own own own',
  ],
  ['matching services after that', compose(2, 0, { chosenSpecId: '1' }), 'service service'],
])('lists %s', (_case, list, kinds) => {
  expect(list.map(({ entity }) => entity?.kind ?? 'words').join(' ')).toBe(kinds);
});

it('gives specialists their avatars, and own words what was typed', () => {
  const [words, profile] = compose(0, 1, { ...own, profileAvatars: { 0: 'face' } });
  expect(words).toMatchObject({ text: '«кран...»', inputValue: 'кран' });
  expect(profile?.entity?.avatar).toBe('face');
});

it.each<[string | undefined, Partial<Parameters<typeof getSuggestionsListTitle>[0]>]>([
  ['Популярные запросы', { inputValue: '' }],
  ['Подходящие услуги или специалисты', {}],
  ['Подходящие услуги', { chosenSpecId: '1' }],
  ['Часто заказывают у этого велто', { chosenSpecId: '1', inputValue: '', suggestionsCount: 0 }],
  ['Подходящие предметы', { isTutors: true, suggestionsCount: 0, suggestionsHaveBeenShown: false }],
  [undefined, { suggestionsCount: 0 }],
  [undefined, { chosenSpecId: '1', suggestionsCount: 0 }],
  [undefined, { inputValue: '', suggestionsHaveBeenShown: false }],
  [undefined, { isTutors: true, loading: true }],
  [undefined, { hasFailed: true }],
  [undefined, { chosenSpecId: '1', inputValue: '', forbiddenServiceError: {} }],
])('heads the list with "%s" for %o', (title, state) => {
  const usual = {
    inputValue: 'кран',
    suggestionsCount: 2,
    isTutors: false,
    suggestionsHaveBeenShown: true,
    loading: false,
    hasFailed: false,
    forbiddenServiceError: null,
  };
  expect(getSuggestionsListTitle({ ...usual, ...state })).toBe(title);
});
