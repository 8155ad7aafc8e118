import { expect, it } from 'vitest';
import { getModeAdditionalInfoTitle, getMonthText, getYear } from './profileTexts';

it('reads the month and the year of a date, whole or not', () => {
  expect(['2015-03-20', '2015', '', '2015-13-01', undefined].map(getMonthText)).toEqual([
    'марта',
    'января',
    'января',
    undefined,
    'января',
  ]);
  expect(['2015-03-20', '2015'].map(getYear)).toEqual(['2015', '2015']);
});

it('counts the entries after the first', () => {
  const forms = ['запись', 'записи', 'записей'] as const;
  expect(getModeAdditionalInfoTitle([1, 2, 3], 'о работе', forms)).toBe('Ещё 2 записи о работе');
  expect(getModeAdditionalInfoTitle([1, 2], '', forms)).toBe('Ещё 1 запись ');
});
