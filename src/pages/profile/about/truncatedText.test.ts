import { expect, it } from 'vitest';
import { truncateText } from './truncatedText';

const lines = (count: number, width = 300, end = 'cd') =>
  Array.from({ length: count }, (_, index) => ({ text: index === 2 ? `0123456789${end}` : 'line ', width }));

it.each([
  ['no text', [], undefined],
  ['a text that is not much longer', lines(6), undefined],
  ['a longer one', lines(7), { text: 'line line 0123456789', opensInPlace: true }],
  ['a long one', lines(9), { text: 'line line 0123456789', opensInPlace: false }],
  ['a last line without room', lines(8, 338), { text: 'line line 012', opensInPlace: true }],
  ['an emoji at the cut', lines(7, 300, '🔧d'), { text: 'line line 0123456789', opensInPlace: true }],
])('shortens a text to three lines: %s', (_what, given, expected) => {
  expect(truncateText(given, 358)).toEqual(expected);
});
