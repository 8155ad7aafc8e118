import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { getCollector } from './analytics';
import {
  type Answer,
  type AnswerChoice,
  answerFromVariant,
  bindAnswers,
  collectAnalytics,
  copyNearestCheckedDaySlots,
  ERROR_TEXTS,
  getPluralUnit,
  getUnitForLabel,
  getUnitLongLabel,
  mapErrorsToAnalytics,
  normalizeValues,
  plural,
  type Question,
  type SlideNode,
  validateAnswers,
  validateCommon,
} from '.';

const aQuestion = (fields: object) =>
  ({ id: 1, type: 'Text', title: '', checks: null, ...fields }) as Question;
const aSlide = (questions: Question[], fields: Partial<SlideNode> = {}): SlideNode => ({
  id: 12,
  version: 3,
  type: 'Slide',
  title: null,
  layout: null,
  options: null,
  tags: ['Wishes'],
  methods: [],
  questions,
  ...fields,
});
const required = { type: 'Required', level: null, message: '' };
const text = (value: string): Answer => ({ type: 'AnswerText', text: value, unit: null });
const address = (fields: object) =>
  ({
    type: 'AnswerYandexGeo',
    text: 'Москва',
    isValidRadius: true,
    isValidCoordinates: true,
    ...fields,
  }) as Answer;
const choice = (id: string, input?: string): AnswerChoice =>
  answerFromVariant({ id, label: id, role: null, comments: null }, input);
const freeEntry = { variants: [{ id: 'own', view: { isFreeEntry: true } }] };
const { INVALID_RADIUS_GEO_ERROR, INVALID_COORDINATES_GEO_ERROR } = ERROR_TEXTS;

it.each<[string, object, Answer[], string[]]>([
  ['nothing where an answer is required', { checks: [required] }, [], ['Это обязательный вопрос']],
  ['nothing, with words of its own', { checks: [{ ...required, message: 'Ответьте' }] }, [], ['Ответьте']],
  ['nothing where none is needed', {}, [], []],
  ['an own option left empty', { type: 'Choice', ...freeEntry }, [choice('own')], ['Заполните это поле']],
  ['an own option of spaces', { type: 'Choice', ...freeEntry }, [choice('own', ' ')], []],
  [
    'a unit without a number',
    { type: 'Number', checks: [required] },
    [{ type: 'AnswerNumber', number: -1, index: 0 }],
    [],
  ],
  [
    'a day of the wrong form',
    { type: 'Date' },
    [{ type: 'AnswerDate', date: '2024-1-5' }],
    [ERROR_TEXTS.COMMON],
  ],
  ['any day', { type: 'Date' }, [{ type: 'AnswerDate', date: '', isAnyDate: true }], []],
  [
    'a place that is too vague',
    { type: 'YandexGeo' },
    [address({ isValidRadius: false, isValidCoordinates: false })],
    [INVALID_RADIUS_GEO_ERROR],
  ],
  [
    'a place that was not found',
    { type: 'YandexGeo' },
    [address({ isValidCoordinates: false })],
    [INVALID_COORDINATES_GEO_ERROR],
  ],
  [
    'a place typed by hand',
    { type: 'YandexGeo' },
    [address({ isValidRadius: false, useForFallback: true })],
    [],
  ],
  [
    'a number against a pattern',
    { type: 'Number', checks: [{ type: 'Regexp', message: 'Целое', args: ['^\\d+$'] }] },
    [{ type: 'AnswerNumber', number: 2.5, index: 0 }],
    ['Целое'],
  ],
  [
    'a text that one of two patterns refuses',
    { checks: [{ type: 'Regexp', message: 'Нет', args: ['а', 'б'] }] },
    [text('а')],
    ['Нет'],
  ],
  [
    'a pattern that no one can read',
    { checks: [{ type: 'Regexp', message: 'Нет', args: ['('] }] },
    [text('а')],
    [],
  ],
])('checks %s before a slide is left', (_name, fields, answers, messages) => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const found = validateAnswers({ node: aSlide([aQuestion(fields)]), answersState: { 1: answers } });
  expect(found.map(({ message }) => message)).toEqual(messages);
});

it('leaves a place alone while it is being chosen, and answers of other slides always', () => {
  const slide = aSlide([aQuestion({ type: 'YandexGeo' })]);
  const vague = {
    1: [address({ isValidRadius: false })],
    2: [{ type: 'AnswerDate', date: 'x' }] as Answer[],
  };
  expect(validateCommon({ node: slide, answersState: vague, method: 'Presubmit' })).toEqual([]);
  expect(validateCommon({ node: slide, answersState: vague })).toHaveLength(1);
  expect(validateAnswers({ node: { ...slide, type: 'End' }, answersState: vague })).toEqual([]);
});

it('tells what was typed and chosen, but nothing of contacts', () => {
  const slide = aSlide([aQuestion({})]);
  const change = bindAnswers(1, [text('кран')]);
  const events = collectAnalytics({ node: slide, answers: { 1: change.answers } }, change);
  expect(events).toEqual([
    {
      name: 'wizard_input_begun',
      fields: { wizard_question_id: 1, wizard_answer_value: 'кран', event_key: '1' },
    },
  ]);
  expect(collectAnalytics({ node: { ...slide, tags: ['Contacts'] }, answers: {} }, change)).toEqual([]);
  const told = getCollector('Choice')!(1, [choice('a'), choice('b')], [choice('b', 'сам'), choice('c')]);
  expect(told.map(({ name, fields }) => [name, fields.event_key])).toEqual([
    ['wizard_input_begun', '1'],
    ['wizard_answer_set', 'c'],
    ['wizard_answer_unset', 'a'],
  ]);
});

it('counts a slide that could not be left once for each missing answer', () => {
  const errors = [
    { message: 'Ответьте', type: 'Required' },
    { message: 'Длинно', type: 'MaxLength' },
    { message: INVALID_RADIUS_GEO_ERROR, value: 'Москва' },
  ];
  const [skipped, vague, ...rest] = mapErrorsToAnalytics(errors, aSlide([]));
  expect(skipped).toMatchObject({ name: 'wizard_try_to_skip_failed', fields: { wizard_slide_id: 12 } });
  expect(vague).toMatchObject({ fields: { answer_value: 'Москва', from_section: 'slide' } });
  expect(rest).toEqual([]);
});

it('puts units into the form that goes with their count', () => {
  const form = (n: number) => plural(n, 'one', 'two', 'five');
  expect([1, 21, 101, -1].map(form)).toEqual(['one', 'one', 'one', 'one']);
  expect([2, 4, 22, -3, 2.5].map(form)).toEqual(['two', 'two', 'two', 'two', 'two']);
  expect(new Set([0, 5, 11, 12, 14, 20, 25, 111, 1.5, 4.5, NaN].map(form))).toEqual(new Set(['five']));
  expect(getPluralUnit({ unit: 'hour', num: 11 })).toBe('часов');
  expect(getPluralUnit({ unit: 'kg', num: 11, plural: 'long' })).toBe('кг');
  expect([getUnitForLabel('month'), getUnitLongLabel('month'), getUnitLongLabel('hour')]).toEqual([
    'месяц',
    '',
    'час',
  ]);
  expect(getPluralUnit({ unit: 'constructor' })).toBe('');
});

it('starts a new day with the slots of the nearest one', () => {
  const days = normalizeValues([
    { type: 'AnswerSchedule', day: 'mo', slots: ['08:00-10:00'] },
    { type: 'AnswerSchedule', day: 'fr', slots: [] },
  ]);
  expect(copyNearestCheckedDaySlots(days, 'tu')).toEqual(['08:00-10:00']);
  expect(copyNearestCheckedDaySlots(days, 'we')).toEqual(['08:00-10:00']);
  expect(copyNearestCheckedDaySlots(days, 'su')).toEqual([]);
});
