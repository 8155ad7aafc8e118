import { expect, it } from 'vitest';
import {
  type Answer,
  wizardFiltersListWithAnswersMock,
  wizardFiltersListWithoutAnswersMock,
  type WizardListingFiltersContent,
  type WizardListingFiltersInfo,
} from '@features/wizard';
import { getChipCount, getChipTitle } from './chipTexts';
import { getFilterTypeByQuestionId } from './filterAnalytics';
import { answersAfter, type WizardFilterChange } from './filterChange';
import { formatLabel, groupContents, groupItems } from './filterGroups';

type FilterBlock = WizardListingFiltersInfo['filterBlocks'][number];
const service = 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE';
const location = 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION';
const another = 'ANOTHER' as FilterBlock['type'];

it.each<[string, Partial<FilterBlock>, string, number | undefined]>([
  ['a service', { type: service, values: ['Дроби', 'Физика'] }, 'Уточнение услуги', 2],
  ['a place', { type: location, title: 'Локация', subValuesCount: 6 }, 'Локация', 6],
  ['another filter', { type: another, values: ['Мужчина', 'С ОПЫТОМ'] }, 'Мужчина, с опытом', undefined],
  ['20 letters', { type: another, values: ['12345678901234567890'] }, '12345678901234567890', undefined],
  ['more', { type: another, values: ['дважды', 'в неделю утром'] }, 'Дважды, в неделю утр...', undefined],
])('the chip of %s says what is chosen', (_name, fields, title, count) => {
  const block = { title: null, values: [], subValuesCount: 0, hasAnswers: true, ...fields } as FilterBlock;
  expect([getChipTitle(block), getChipCount(block)]).toEqual([title, count]);
});

const choice = (id: string) => ({ type: 'AnswerChoice', id }) as Answer;
const text = { type: 'AnswerText', text: 'Лесная, 7', unit: null } as const;

it.each<[string, WizardFilterChange['action'], Answer, Answer[], Answer[]]>([
  ['adds a choice', 'add', choice('b'), [choice('a')], [choice('a'), choice('b')]],
  ['removes a choice', 'remove', choice('a'), [choice('a'), choice('b')], [choice('b')]],
  ['removes what was never given', 'remove', choice('a'), [], []],
  ['replaces another answer', 'add', text, [choice('a')], [text]],
  ['removes another answer', 'remove', text, [text], []],
])('a change %s', (_name, action, answer, given, after) => {
  const change = { questionId: '21', answerBoundWithEntity: answer, action } as WizardFilterChange;
  expect(answersAfter(change, [{ questionId: 21, answers: given }])).toEqual(after);
});

const tags = (count: number) =>
  [...Array(count).keys(), 'ADD_NEW_ENTITY'].map((label) => ({
    label,
    contentRole: label === 'ADD_NEW_ENTITY' ? label : 'GEO',
  })) as WizardListingFiltersContent[];

it.each([
  [5, false, 5, 0],
  [7, false, 5, 2],
  [7, true, 7, 0],
])('of %i places (expanded: %s) shows %i and hides %i', (count, isExpanded, shown, hidden) => {
  const group = groupItems(tags(count), isExpanded);
  expect([group.shown.length, group.hiddenCount, group.addNew?.label]).toEqual([
    shown,
    hidden,
    'ADD_NEW_ENTITY',
  ]);
});

it('puts details below their way of working, and other tags together', () => {
  const contentsOf = (data: typeof wizardFiltersListWithAnswersMock) => {
    const block = data.wizardListingFiltersVoverO!.blocks![1]!;
    if (block.__typename !== 'WizardListingFiltersVoverOLocationBlock') throw new Error('Another block');
    return block.contents!;
  };
  const shapeOf = (contents: ReturnType<typeof contentsOf>) =>
    groupContents(contents).map((each) => ('label' in each ? each.label : each.length));
  const grouped = contentsOf(wizardFiltersListWithAnswersMock);
  const plain = contentsOf(wizardFiltersListWithoutAnswersMock);
  expect(shapeOf([...plain, ...grouped, ...plain])).toEqual([
    2,
    'Дистанционно',
    'У репетитора',
    5,
    'У меня',
    1,
    2,
  ]);
});

it('shortens addresses only', () => {
  const label = 'Россия, Москва, Лесная улица, 7';
  expect(formatLabel({ role: 'RECENT_ADDRESS', label })).toBe('Лесная улица, 7');
  expect(formatLabel({ role: 'GEO', label })).toBe(label);
});

it('tells statistics what was chosen, by the kind of filter', () => {
  expect(getFilterTypeByQuestionId(wizardFiltersListWithAnswersMock)).toEqual({
    [service]: ['Подготовка к ЕГЭ'],
    [location]: ['Дистанционно', 'У репетитора', 'У меня'],
  });
  expect(getFilterTypeByQuestionId(wizardFiltersListWithoutAnswersMock)).toEqual({});
});
