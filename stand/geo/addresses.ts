// Gives every place on the stand's map an address. Streets are where the map draws them, with houses along them.
import type { GeoAddress } from '../answers.generated';
import { blockSize, hasHouses, toPixels, toPlace } from '../pictures/map';
import { centres, type Spot } from './centres';
import { cities, countries, type City } from './cities';
import type { Station } from './metro';

/** Cities name their streets in this order, from the centre outwards. */
const names =
  'Лесной Садовый Школьный Парковый Полевой Луговой Речной Зелёный Солнечный Вишнёвый Цветочный Новый Заречный Берёзовый Кленовый Тенистый Ключевой Озёрный Сосновый Липовый Яблоневый Рябиновый Каштановый Тополиный Дубовый Ореховый Малиновый Светлый Тихий Уютный Ясный Весёлый Радужный Звёздный Песчаный Каменный Мостовой Мельничный Кузнечный Гончарный Ткацкий Столярный Хлебный Медовый Чайный Яблочный Почтовый Вокзальный Портовый Морской Снежный Северный Южный Восточный Западный Верхний Нижний Старый Широкий Дальний'.split(
    ' ',
  );
const feminine = (name: string) => name.replace(/ний$/, 'няя').replace(/[иоы]й$/, 'ая');
const masculine = (kind: string) => names.map((name) => `${name} ${kind}`);
/** Streets that run from west to east, and from north to south. */
export const streets = {
  across: [...names.map((name) => `${feminine(name)} улица`), ...masculine('проезд')],
  down: [...masculine('переулок'), ...masculine('бульвар')],
};
export type Direction = keyof typeof streets;

const houseLength = blockSize / 4;
/** Numbers the streets on both sides of the centre: 0, -1, 1, -2, 2… become 0, 1, 2, 3, 4… */
const fold = (steps: number) => (steps < 0 ? -2 * steps - 1 : 2 * steps);
const unfold = (count: number) => (count % 2 ? -(count + 1) / 2 : count / 2);

export const kilometres = (one: Spot, other: Spot) =>
  111 * Math.hypot(one.lat - other.lat, (one.lon - other.lon) * Math.cos((one.lat * Math.PI) / 180));
/** The distance from a city's centre to its edge. */
const reachOf = ({ people }: City) => 3 + Math.sqrt(people) / 6;

export const centreOf = ({ name }: City): Spot => centres.get(name)!;

/** The city that a place belongs to. There is none between cities. */
export function cityAt(spot: Spot): City | undefined {
  const near = cities
    .map((city) => ({ city, distance: kilometres(spot, centreOf(city)) / reachOf(city) }))
    .toSorted((one, other) => one.distance - other.distance)[0];
  return near && near.distance < 1 ? near.city : undefined;
}

/** How exact an address is: its precision, and its radius in metres. */
const exactness = {
  house: { precision: 100, addressRadius: 20 },
  street: { precision: 90, addressRadius: 600 },
  metro: { precision: 50, addressRadius: 900 },
  city: { precision: -1, addressRadius: 15000 },
};

/** The part of an address before the street: the region and the city. */
export const areaOf = ({ name, region }: City): string => [...new Set([region, name])].join(', ');

function anAddress(city: City, spot: Spot, kind: keyof typeof exactness, name?: string): GeoAddress {
  const formatted = [countries[city.country], areaOf(city), ...(name ? [name] : [])].join(', ');
  return { ...spot, ...exactness[kind], name, formatted };
}

/** The nearest street with a house number. In parks and on water, only the street. */
export function addressAt(spot: Spot): GeoAddress | null {
  const city = cityAt(spot);
  if (!city) return null;
  const { u, v } = toPixels(spot);
  const centre = toPixels(centreOf(city));
  const lines = (value: number) => Math.round(value / blockSize);
  const away = (value: number) => Math.abs(value - lines(value) * blockSize);
  const direction: Direction = away(v) <= away(u) ? 'across' : 'down';
  const [beside, along] = direction === 'across' ? (['v', 'u'] as const) : (['u', 'v'] as const);
  const at = { u, v };
  const street = streets[direction][fold(lines(at[beside]) - lines(centre[beside]))];
  if (!street) return anAddress(city, spot, 'city');
  if (!hasHouses(u, v)) return anAddress(city, spot, 'street', street);
  const house = 1 + fold(Math.floor((at[along] - lines(centre[along]) * blockSize) / houseLength));
  return anAddress(city, spot, 'house', `${street}, ${house}`);
}

/** The address of a house, given its number. The house can be on either side of the street. */
export function houseOn(
  city: City,
  direction: Direction,
  street: number,
  house: number,
): GeoAddress | undefined {
  const found = [1, -1].flatMap((side) => addressAt(spotOn(city, direction, street, house, side)) ?? []);
  return found.find(({ precision }) => precision === exactness.house.precision) ?? found[0];
}

function spotOn(city: City, direction: Direction, street: number, house: number, side: number): Spot {
  const centre = toPixels(centreOf(city));
  const line = (value: number) => Math.round(value / blockSize) * blockSize;
  const along = (unfold(house - 1) + 0.5) * houseLength;
  const beside = unfold(street) * blockSize + (side * houseLength) / 4;
  return direction === 'across'
    ? toPlace(line(centre.u) + along, line(centre.v) + beside)
    : toPlace(line(centre.u) + beside, line(centre.v) + along);
}

/** The address of a street without a house number. On the map, it is where the numbers start. */
export const wholeStreet = (city: City, direction: Direction, street: number): GeoAddress =>
  anAddress(city, spotOn(city, direction, street, 1, 1), 'street', streets[direction][street]);
export const wholeCity = (city: City): GeoAddress => anAddress(city, centreOf(city), 'city');
export const stationIn = (city: City, { name, coordinates }: Station): GeoAddress =>
  anAddress(city, coordinates, 'metro', `метро ${name}`);
