import { expect, it } from 'vitest';
import type { SlideNode } from '../../model';
import { assumeDay, findAssumedDays } from './assumedDay';

it.each([
  ['the first day of a calendar that begins later', '2025-05-03', '2025-05-03'],
  ['today in one that has begun', '2025-04-30', '2025-05-01'],
  ['today in one without a beginning', null, '2025-05-01'],
])('assumes %s', (_day, minDate, date) => {
  expect(assumeDay(minDate, '2025-05-01')).toMatchObject({ date });
});

it('answers only questions that need an answer', () => {
  const questions = [
    { id: 1, type: 'DateTime', checks: [{ type: 'Required' }] },
    { id: 2, type: 'DateTime', checks: [] },
  ];
  const found = findAssumedDays({ questions } as unknown as SlideNode, {}, '2025-05-01');
  expect(found.map(({ questionId }) => questionId)).toEqual([1]);
});
