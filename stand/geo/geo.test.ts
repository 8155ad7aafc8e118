import { expect, it } from 'vitest';
import { cities } from './cities';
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
