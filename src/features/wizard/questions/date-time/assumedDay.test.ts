import { expect, it } from 'vitest';
import { assumeDay } from './assumedDay';

it.each([
  ['the first day of a calendar that begins later', '2025-05-03', '2025-05-03'],
  ['today in one that has begun', '2025-04-30', '2025-05-01'],
  ['today in one without a beginning', null, '2025-05-01'],
])('assumes %s', (_day, minDate, date) => {
  expect(assumeDay(minDate, '2025-05-01')).toMatchObject({ date });
});
