import { expect, it } from 'vitest';
import type { Answer } from '../../model';
import {
  cropCountryFromFullAddress,
  getInitialAddress,
  getInitialCenterCoords,
  getInitialZoom,
  getYandexSuggestOptions,
  getZoomByPrecision,
  selectGeoCity,
  selectRecentAddresses,
  transformYandexSuggest,
} from './addresses';
import { getMapShift } from './mapShift';

const coords = { lat: 55.78, lon: 37.59 };
const city = { id: 'msk', name: 'Москва', uId: 'ru', coords: { lat: 55.75, lon: 37.61 } };
const answer = (fields: object = {}): Answer => ({
  type: 'AnswerYandexGeo',
  text: 'Москва, Лесная улица, 7',
  coords,
  precision: 100,
  isValidCoordinates: true,
  isValidRadius: true,
  ...fields,
});

it.each([
  ['the answer', [answer()], 'Лесная улица, 7', 17, coords],
  ['a street', [answer({ precision: 90 })], 'Лесная улица, 7', 16, coords],
  [
    'a typed address, whole and in the city',
    [answer({ useForFallback: true, coords: { lat: 0, lon: 0 }, precision: 0 })],
    'Москва, Лесная улица, 7',
    15,
    city.coords,
  ],
  ['the city without an answer', [], '', 15, city.coords],
])('begins with %s', (_name, values, address, zoom, centre) => {
  expect(getInitialAddress(values)).toBe(address);
  expect(getInitialZoom(values)).toBe(zoom);
  expect(getInitialCenterCoords(values, city)).toEqual(centre);
});

it('begins in the middle of Moscow where the city is unknown', () => {
  for (const part of [{ uId: '' }, { coords: { lat: 0, lon: 37 } }, { coords: null }])
    expect(selectGeoCity({ ...city, ...part })).toBeUndefined();
  expect(getInitialCenterCoords([], undefined)).toEqual({ lat: 55.753767, lon: 37.620742 });
});

it('offers each place of before once, as it was first called', () => {
  const entry = (label: string | null, precision: number | null, at: object | null = coords) =>
    ({ label, precision, coords: at }) as never;
  const given = [
    entry(null, 100),
    entry('Москва, без места', 100, null),
    entry('Москва, Лесная улица, 7', 0),
    entry('Москва, Лесная улица, 7, подъезд 2', 100),
  ];
  expect(selectRecentAddresses(given)).toEqual([
    {
      type: 'recent_address',
      location: 'Москва',
      value: 'Лесная улица, 7',
      fullAddress: 'Москва, Лесная улица, 7',
      coords,
      precision: -1,
    },
  ]);
});

it('writes what the search has found from the largest part to the smallest', () => {
  const found = { text: 'Садовая улица, 3', description: 'Химки, Московская область' };
  expect(transformYandexSuggest(found)).toMatchObject({
    fullAddress: 'Московская область, Химки, Садовая улица, 3',
    coords: undefined,
  });
  expect(transformYandexSuggest({ ...found, ...coords, description: '' })).toMatchObject({
    fullAddress: 'Садовая улица, 3',
    coords,
  });
});

it('reads precisions, countries and boxes', () => {
  const precisions = [100, 99, 80, 79, 101, -1, undefined];
  expect(precisions.map(getZoomByPrecision)).toEqual([17, 16, 16, 15, 15, 15, 15]);
  expect(cropCountryFromFullAddress('Россия, Москва, Лесная улица, 7')).toBe('Москва, Лесная улица, 7');
  expect(cropCountryFromFullAddress('Россия')).toBe('Россия');
  const nowhere = { lat: 0, lon: 0 };
  expect(getYandexSuggestOptions(null, undefined).boundingBox).toEqual({
    southWest: nowhere,
    northEast: nowhere,
  });
});

it.each([
  [840, 240, 0],
  [632, 292, 0],
  [632, 340, 48],
])('on a map %d high, a panel of %d moves the pin up by %d', (map, panel, shift) => {
  expect(getMapShift(map, panel)).toBe(shift);
});
