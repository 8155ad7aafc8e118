import { expect, it } from 'vitest';
import { withEmoji } from './emoji';
import { getTitleOptions } from './getTitleOptions';
import { wrapText } from './wrapText';

/** Every character has a width of one. */
const wrap = (text: string, width: number) => wrapText(text, width, (part) => part.length);

it.each([
  ['', 5, 1],
  ['aaaa bbbb', 9, 1],
  ['aaaa bbbb', 8, 2],
  ['aaaa     b', 4, 2], // spaces at the end of a line take up no space
  ['aaaa\u00A0bb', 6, 2], // a non-breaking space doesn't allow wrapping, so the word is cut
  ['aaa-bbb', 4, 2],
  ['aaa 2-3', 5, 2], // a range of numbers stays together
  ['aaa — bbb', 5, 2],
  ['a\n\nb', 5, 3],
  ['aaaaaaaaaa b', 4, 3],
])('breaks "%s" at %i into %i lines', (text, width, lineCount) => {
  expect(wrap(text, width).lineCount).toBe(lineCount);
});

it('reports whether a word had to be cut', () => {
  expect([wrap('aaaa bb', 4).isWordCut, wrap('aaaa bb', 3).isWordCut]).toEqual([false, true]);
});

const word = (length: number) => 'я'.repeat(length);
it.each([
  ['', 1, 'l'],
  [word(9), 1, 'l'],
  [word(13), 1, 'm'],
  [[6, 7, 3, 5].map(word).join(' '), 3, 'l'],
  [`${word(13)} ${word(2)}`, 3, 'l'],
  [`${word(14)} ${word(2)}`, 3, 'm'],
  [`${word(5)} ${word(17)}`, 2, 'm'],
  [`${word(17)} ${word(5)}`, 1, 'm'],
])('gives the title "%s" %i lines at size "%s"', (title, numberOfLines, size) => {
  expect(getTitleOptions(title)).toEqual({ numberOfLines, size });
});

it('marks characters that can be emoji, once, and changes nothing else', () => {
  expect(withEmoji(['Спасибо ❤', 5, '❤\uFE0F ☝🏽 ★ №1 😀'])).toEqual([
    'Спасибо ❤\uFE0F',
    5,
    '❤\uFE0F ☝🏽 ★ №1 😀',
  ]);
});
