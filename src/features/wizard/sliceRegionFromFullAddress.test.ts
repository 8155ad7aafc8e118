import { expect, it } from 'vitest';
import { sliceRegionFromFullAddress } from './sliceRegionFromFullAddress';

it.each([
  ['Москва', 'Лесная улица, 7'],
  ['Московская область, Химки', 'Садовая улица, 12к1, подъезд 2, кв. 15'],
  ['Москва, Хамовники', '1905 года улица'],
  ['Санкт-Петербург', 'Большой проспект, дом 3, корп. 2'],
  ['Москва', '3-я улица Строителей, 25'],
  ['Москва', 'метро Сокольники'],
  ['Татарстан', 'Казань'],
  ['', 'Остоженка, 7'],
  ['', ''],
])('cuts the region "%s" from "%s"', (region, address) => {
  const fullAddress = region ? `${region}, ${address}` : address;
  expect(sliceRegionFromFullAddress(fullAddress)).toEqual([region, address]);
});
