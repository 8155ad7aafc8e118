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

it('keeps short places whole in the line of places, and separators with what they follow', () => {
  const district = { geoItemText: 'Улица Академика Янгеля', metroLinesColors: ['999'] };
  const pieces = geoPieces([
    visits,
    remote,
    { title: 'Принимает у себя', geoType: 'HOME', geoItems: [] },
    { title: 'Рядом', geoType: 'HOME', geoItems: [district, { geoItemText: 'Химки' }] },
  ]);
  const texts = pieces.map(({ text, metroLinesColors }) => (metroLinesColors ? '●' : '') + text);
  expect(texts.join('|').replaceAll('\u00A0', '_')).toBe(
    'Выезжает к клиенту: |●Парк_культуры,| |Химки_·| |Работает дистанционно_· |Принимает у себя_· ' +
      '|Рядом: |●Улица| Академика Янгеля, |Химки|',
  );
});

it.each([
  [0, 'Нет отзывов'],
  [null, 'Нет отзывов'],
  [21, '21 отзыв'],
])('tells %s reviews as "%s"', (count, text) => expect(reviewsText(count)).toBe(text));
