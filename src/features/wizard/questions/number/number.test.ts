import { expect, it } from 'vitest';
import type { AnswerNumber } from '../../model';
import { answersOfRange, changeUnit, enterNumber, isRangeChosen, printCKat } from './numberAnswers';
import { fieldText, parseNumber } from './numberText';

it.each([
  ['1,05', [1, 1, 1, 1.05]],
  ['0.5', [0, 0, 0.5]],
  ['12,50', [1, 12, 12, 12.5, 12.5]],
  ['1 000', [1, 1, 10, 100, 1000]],
  ['.5', [undefined, 0.5]],
  ['-a', [undefined, undefined]],
])('typing "%s" key by key stores %j, and never changes the text', (text, stored) => {
  const texts = Array.from(text, (_, index) => text.slice(0, index + 1));
  expect(texts.map(parseNumber)).toEqual(stored);
  expect(texts.map((typed) => fieldText(typed, parseNumber(typed)))).toEqual(texts);
});

it.each([
  ['', 0, '0'],
  ['', 2.5, '2.5'],
  ['700', 1000, '1000'],
  ['5000', undefined, ''],
  ['', -1, ''],
])('after "%s" was typed, a stored %s from elsewhere shows as "%s"', (typed, stored, text) => {
  expect(fieldText(typed, stored)).toBe(text);
});

const answers = (...numbers: (number | undefined)[]): AnswerNumber[] =>
  numbers.flatMap((number, index) =>
    number === undefined ? [] : { type: 'AnswerNumber', number, index, unit: 'hour' },
  );

it.each([
  ['the only field drops the upper bound of a price', answers(1000, 1500), 'Single', 0, 2000, answers(2000)],
  ['an emptied field leaves no answer', answers(3), 'Single', 0, undefined, []],
  ['the upper bound may stand alone', [], 'Pair', 1, 5, answers(undefined, 5)],
  ['an emptied bound leaves the other one', answers(1, 5), 'Pair', 0, undefined, answers(undefined, 5)],
])('%s', (_name, before, arity, index, number, after) => {
  expect(enterNumber(before, { index, number, unit: 'hour', arity })).toEqual(after);
});

it('keeps a unit that is chosen before there is a number', () => {
  expect(changeUnit([], 'hour')).toEqual(answers(-1));
  expect(changeUnit([{ type: 'AnswerNumber', number: 2, index: 0, unit: 'day' }], 'hour')).toEqual(
    answers(2),
  );
});

it.each([
  [{ from: 1000, to: null }, 'от 1000', answers(1000)],
  [{ from: 1000, to: 5000 }, 'от 1000 до 5000', answers(1000, 5000)],
  [{ from: 0, to: 5000 }, 'до 5000', answers(undefined, 5000)],
])('a press on the price %j, "%s", chooses it and no other', (range, text, chosen) => {
  expect(printCKat(range)).toBe(text);
  expect(answersOfRange(range, 'hour')).toEqual(chosen);
  expect(isRangeChosen(chosen, range)).toBe(true);
  expect(isRangeChosen(answers(1000, 7000), range)).toBe(false);
});
