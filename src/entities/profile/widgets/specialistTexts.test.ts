import { expect, it } from 'vitest';
import { aPrice, remote, visits } from './samples';
import { geoPieces, priceText, reviewsText } from './specialistTexts';

it.each([
  [{ from: 1500 }, '1500 ₽ / час'],
  [{ from: 1500, to: 12500 }, '1500-12500 ₽ / час'],
  [{ from: 1500, to: 1500 }, '1500-1500 ₽ / час'],
  [{ from: 0, to: 2000 }, 'до 2000 ₽ / час'],
  [{ from: 0, to: 0 }, 'по договорённости'],
  [{ from: 1500, edizm: null }, '1500 ₽'],
  [{ from: 1500, edizm: { name: '' }, currency: null }, '1500'],
])('tells the price %j as "%s"', (price, text) => expect(priceText(aPrice(price))).toBe(text));

it('keeps words and places whole in the line of places, each with its separator', () => {
  const pieces = geoPieces([visits, remote, { title: 'Принимает у себя', geoType: 'HOME', geoItems: [] }]);
  expect(pieces.map(({ text }) => text.replace('\u00A0', '_'))).toEqual(
    'Выезжает |к |клиенту: |Парк культуры, |Химки_· |Работает |дистанционно_· |Принимает |у |себя'.split('|'),
  );
  expect(pieces.findIndex(({ metroLinesColors }) => metroLinesColors)).toBe(3);
});

it.each([
  [0, 'Нет отзывов'],
  [null, 'Нет отзывов'],
  [21, '21 отзыв'],
])('tells %s reviews as "%s"', (count, text) => expect(reviewsText(count)).toBe(text));
