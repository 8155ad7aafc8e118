export type City = {
  id: string;
  country: keyof typeof countries;
  name: string;
  /** Where: the name after "в". */
  inside: string;
  region: string;
  hoursFromMoscow: number;
};
export type Place = { id: string; cityId: string; name: string };

export const countries = { ru: 'Россия', by: 'Беларусь', kz: 'Казахстан' };

const aCity = (city: Omit<City, 'country' | 'hoursFromMoscow'> & Partial<City>): City => ({
  country: 'ru',
  hoursFromMoscow: 0,
  ...city,
});

export const cities = [
  aCity({ id: 'msk', name: 'Москва', inside: 'Москве', region: 'Москва' }),
  aCity({ id: 'spb', name: 'Санкт-Петербург', inside: 'Санкт-Петербурге', region: 'Санкт-Петербург' }),
  aCity({ id: 'kzn', name: 'Казань', inside: 'Казани', region: 'Татарстан' }),
  aCity({
    id: 'ekb',
    name: 'Екатеринбург',
    inside: 'Екатеринбурге',
    region: 'Свердловская область',
    hoursFromMoscow: 2,
  }),
  aCity({
    id: 'nsk',
    name: 'Новосибирск',
    inside: 'Новосибирске',
    region: 'Новосибирская область',
    hoursFromMoscow: 4,
  }),
  aCity({ id: 'hmk', name: 'Химки', inside: 'Химках', region: 'Московская область' }),
  aCity({ id: 'mnsk', country: 'by', name: 'Минск', inside: 'Минске', region: 'Минск' }),
  aCity({ id: 'ala', country: 'kz', name: 'Алматы', inside: 'Алматы', region: 'Алматы', hoursFromMoscow: 2 }),
];

export const places: Place[] = [
  { id: '15', cityId: 'msk', name: 'Хамовники' },
  { id: '16', cityId: 'msk', name: 'Сокольники' },
  { id: '17', cityId: 'msk', name: 'Тёплый Стан' },
  { id: '31', cityId: 'spb', name: 'Петроградская' },
  { id: '32', cityId: 'spb', name: 'Купчино' },
];
