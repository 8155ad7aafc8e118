import { expect, it } from 'vitest';
import { getPriceText, type PriceValue } from './priceText';

const roubles = { decimals: 2, pretty: false, currencySymbol: '₽' };

it.each<[PriceValue, string | undefined, string?]>([
  [800, '800_₽', 'xl'],
  [99.5, '99.50_₽', 'xl'],
  [99.999, '100.00_₽', 'xl'],
  [[1000, 2000], '1000_–_2000_₽', 'm'],
  [[1000, 1000], '1000_₽', 'xl'],
  [[1000, null], 'от 1000_₽', 'xl'],
  [[5000, 0], 'от 5000_₽', 'xl'],
  [[null, 2000], 'до 2000_₽', 'xl'],
  [[0, 2000], 'до 2000_₽', 'xl'],
  [0, 'по договоренности'],
  [[0, 0], 'по договоренности'],
  [[null, 0], 'по договоренности'],
  [[null, null], undefined],
  [NaN, undefined],
])('writes %j as "%s" ("_" is a no-break space)', (value, text, headingSize) => {
  const price = getPriceText(value, roubles);
  expect(price?.text.replaceAll('\u00A0', '_')).toBe(text);
  expect(price?.headingSize).toBe(headingSize);
});

it('groups thousands when asked to', () => {
  const pretty = { decimals: 1, pretty: true };
  expect(getPriceText([1500, 12500.25], pretty)?.text).toBe('1\u00A0500\u00A0–\u00A012\u00A0500,3');
});
