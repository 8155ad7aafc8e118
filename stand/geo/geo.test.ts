import { expect, it } from 'vitest';
import { addressAt } from './addresses';
import { cities } from './cities';
import { findAddresses, suggestAddresses } from './findAddresses';
import { places } from './places';
import { findSpots } from './search';

it.each([
  ['Мос', ['Москва', 'Москворечье-Сабурово']],
  ['vjcrdf', ['Москва']],
  ['[bvrb', ['Химки']],
  [' ОРЕЛ ', ['Орёл']],
  ['новгород', ['Нижний Новгород', 'Великий Новгород']],
  ['комсомольск на', ['Комсомольск-на-Амуре']],
  ['татарстан', ['Казань', 'Набережные Челны']],
  ['Сокол', ['Сокол', 'Соколиная Гора']],
  ['Атлантида', []],
  ['', ['Хамовники', 'Москва']],
])('finds for "%s" first %j', (term, expected) => {
  const own = { geoCityId: 'msk', geoplaceId: '15' };
  const found = findSpots({ term, country: 'ru', own }).map(({ city, place }) => (place ?? city).name);
  expect(found.slice(0, 2)).toEqual(expected);
});

it("puts the asker's country before others, and larger cities before smaller ones", () => {
  const first = (country: string) => findSpots({ country })[0]?.city.name;
  expect([first('kz'), first('by'), first('ru')]).toEqual(['Алматы', 'Минск', 'Москва']);
});

it('gives every city and every place an id of its own', () => {
  for (const list of [cities, places]) expect(new Set(list.map(({ id }) => id)).size).toBe(list.length);
});

it('knows how to say where', () => {
  expect(Object.fromEntries(cities.map(({ name, inside }) => [name, inside]))).toMatchObject({
    Казань: 'Казани',
    'Нижний Новгород': 'Нижнем Новгороде',
    'Великие Луки': 'Великих Луках',
    'Ростов-на-Дону': 'Ростове-на-Дону',
    Грозный: 'Грозном',
    Химки: 'Химках',
    Иваново: 'Иваново',
  });
});

it('marks a station where lines meet with all their colours', () => {
  const colours = places.find(({ name }) => name === 'Парк культуры')?.metro?.lines;
  expect(colours).toEqual([{ color: 'ef161e' }, { color: '8d5b2d' }]);
});

it('gives houses an address that leads back to them, and only a street to parks and water', () => {
  const found = Array.from({ length: 400 }, (_each, index) =>
    addressAt({ lat: 55.7 + (index % 20) * 0.005, lon: 37.5 + Math.floor(index / 20) * 0.01 }),
  );
  const kinds = new Set(found.map((address) => address?.precision));
  expect(kinds).toEqual(new Set([100, 90]));
  const houses = found.filter((address) => address?.precision === 100).map((address) => address!.formatted);
  expect(houses.filter((text) => findAddresses(text as string)[0]?.formatted !== text)).toEqual([]);
  expect([addressAt({ lat: 55.5, lon: 37.5 })?.formatted, addressAt({ lat: 0, lon: 0 })]).toEqual([
    undefined,
    null,
  ]);
});

it.each([
  ['Лесная ул. 7', 'Лесная улица, 7', 100],
  ['Химки, садовая', 'Садовая улица', 90],
  ['сокол', 'метро Сокол', 50],
  ['Россия, Московская область, Химки', undefined, -1],
  ['улица Атлантиды', undefined, undefined],
])('understands the address "%s"', (text, name, precision) => {
  const [best] = findAddresses(text, 'msk');
  expect([best?.name, best?.precision]).toEqual([name, precision]);
});

it('suggests addresses of the city that is near, or that is named', () => {
  const near = { lat: 55.89, lon: 37.44 };
  const [own] = suggestAddresses('Лесная 7', near);
  expect(own).toMatchObject({ title: 'Лесная улица, 7', subtitle: 'Химки, Московская область' });
  expect(suggestAddresses('Казань', near)).toMatchObject([{ title: 'Казань', subtitle: 'Татарстан' }]);
  expect(suggestAddresses('Казань', near, [55, 37, 56, 38])).toEqual([]);
});
