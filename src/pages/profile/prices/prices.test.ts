import { describe, expect, it } from 'vitest';
import { choosePrices } from './choosePrices';
import { preparePriceValueProps, type ProfilePriceItem } from './priceProps';

const aPrice = (serviceId: string | null, price: object = {}) =>
  ({
    inTreeLevel: 0,
    price: { serviceId, name: 'замена', from: null, to: null, ...price },
  }) as ProfilePriceItem;
const list = (ids: string[], totalCount: number | null = ids.length) => ({
  totalCount,
  prices: ids.map((id) => aPrice(id)),
});
const ten = 'abcdefghij'.split('');

it.each([
  { asked: ['c', 'none', 'a', 'c'], layout: 'carousel', shown: 'ca', more: 8 },
  { asked: ['d'], layout: 'card', shown: 'd', more: 9 },
  { asked: ['none'], layout: 'list', shown: 'abcdef', more: 4 },
  { asked: undefined, preview: list(['j', 'b']), layout: 'list', shown: 'jb', more: 8 },
  { asked: undefined, preview: list([]), layout: 'list', shown: 'abcdef', more: 4 },
  { asked: ['a', 'b'], all: list(['a', 'b']), layout: 'carousel', shown: 'ab', more: 0 },
  { asked: ['a'], all: list(['a', 'b'], null), layout: 'card', shown: 'a', more: 0 },
])('shows $shown as a $layout when $asked is asked for', ({ asked, preview, all, layout, shown, more }) => {
  const chosen = choosePrices({ priceList: all ?? list(ten), pricesTreePreview: preview ?? null }, asked);
  expect(chosen?.layout).toBe(layout);
  expect(chosen?.prices.map(({ price }) => price?.serviceId).join('')).toBe(shown);
  expect(chosen?.moreCount).toBe(more);
});

it('shows no prices of a specialist who names none', () => {
  for (const priceList of [null, list([], 3)])
    expect(choosePrices({ priceList, pricesTreePreview: list(['a']) }, ['a'])).toBeNull();
});

describe('a price', () => {
  it.each([
    [{ from: 100, to: 200, isRange: true }, [100, 200]],
    [{ from: 100, to: 200 }, 100],
    [{ from: 0, to: 200 }, 200],
    [{}, 0],
  ])('of %o has the value %o', (price, value) => {
    expect(preparePriceValueProps(aPrice('a', price))?.value).toEqual(value);
  });

  it('is for a unit, if it has one', () => {
    const unitOf = (accusative: string | null) =>
      preparePriceValueProps(aPrice('a', { edizm: { nameForms: { accusative } } }))?.edizm;
    expect([unitOf('штуку'), unitOf(null)]).toEqual(['за штуку', undefined]);
    expect(preparePriceValueProps({ inTreeLevel: 0, price: null })).toBeNull();
  });
});
