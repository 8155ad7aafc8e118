import { expect, it } from 'vitest';
import { bindShortWords, NBSP, plural, prettyNumber } from './russian';

it.each([
  ['отзыв', [1, 21, 101, -1]],
  ['отзыва', [2, 4, 22, 104, 2.5]],
  ['отзывов', [0, 5, 11, 12, 14, 20, 111, 112]],
])('says "%s" after %j', (word, counts) => {
  expect(counts.map((count) => plural(count, 'отзыв', 'отзыва', 'отзывов'))).toEqual(counts.map(() => word));
});

it.each([
  [800, '800'],
  [1800, '1 800'],
  [1234567, '1 234 567'],
  ['12500.50', '12 500,50'],
  [-1000, '-1 000'],
])('writes %s as "%s"', (value, text) => {
  expect(prettyNumber(value)).toBe(text.replaceAll(' ', NBSP));
});

it.each([
  ['Замена смесителя на кухне', 'Замена смесителя на_кухне'],
  ['Уборка и мытьё окон в доме', 'Уборка и_мытьё окон в_доме'],
  ['Репетитор (по ЕГЭ), не для всех', 'Репетитор (по_ЕГЭ), не_для_всех'],
  ['Окно', 'Окно'],
])('keeps short words with the next one in "%s"', (title, drawn) => {
  expect(bindShortWords(title).replaceAll(NBSP, '_')).toBe(drawn);
});
