import { expect, it } from 'vitest';
import { describeFreeEntry, formatFreeEntry } from './freeEntryText';

it.each([
  ['3,5', '3.5'],
  ['12,50', '12.5'],
  ['007', '7'],
  ['5.', '5'],
  ['1 500 м', '1'],
  ['много', ''],
  ['', ''],
])('keeps of "%s" the number "%s"', (typed, stored) => {
  expect(formatFreeEntry(typed, 'number')).toBe(stored);
  expect(formatFreeEntry(typed)).toBe(typed);
});

const missing = { type: 'RequiredFreeInput', message: 'Заполните это поле' };
it.each([
  [0, [missing], 'error', true, 'Заполните это поле'],
  [30, [], 'default', false, 'Коротко'],
  [31, [], 'warning', false, '31/50'],
  [50, [], 'warning', false, '50/50'],
  [51, [], 'error', true, '51/50. Сократите текст, детали можно будет обсудить со специалистами'],
])('says of %d letters out of 50 what helps', (length, errors, type, invalid, description) => {
  const entry = { errors, defaultDescription: 'Коротко', inputValue: 'я'.repeat(length) };
  expect(describeFreeEntry({ ...entry, maxTextLength: 50 })).toEqual({ type, invalid, description });
  if (errors.length === 0) expect(describeFreeEntry(entry).type).toBe('default');
});
