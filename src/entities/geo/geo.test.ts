import { expect, it } from 'vitest';
import type { UserGeoFragment } from './api/Cities.generated';
import { selectGeoById, selectGeoCity, selectGeoIpInfoQuery, selectGetGeoplaceByIdQuery } from './geo';
import { createGeoSuggestionsSelector, getSuggestionItemKey } from './suggestions';

const aCity = (fields: object = {}): UserGeoFragment => ({
  _id: 'ekb',
  name: 'Екатеринбург',
  hostname: 'ekb.example',
  namePrepositional: 'Екатеринбурге',
  oblname: 'Свердловская область',
  uId: 'ru',
  tmzone: 2,
  callcenterPhone: { phone: '+7 495 000-00-00' },
  ...fields,
});
const city = {
  id: 'ekb',
  uId: 'ru',
  name: 'Екатеринбург',
  hostname: 'ekb.example',
  namePrepositional: 'Екатеринбурге',
  oblname: 'Свердловская область',
  tmzone: 2,
  callcenterPhone: '+7 495 000-00-00',
};

it.each<[object, object | undefined]>([
  [{}, city],
  [
    { oblname: '', tmzone: '2', callcenterPhone: null },
    { ...city, oblname: undefined, tmzone: undefined, callcenterPhone: undefined },
  ],
  ...['_id', 'uId', 'name', 'hostname', 'namePrepositional'].map((field): [object, undefined] => [
    { [field]: '' },
    undefined,
  ]),
])('reads a city with %j', (fields, expected) => {
  expect(selectGeoCity(aCity(fields))).toEqual(expected);
  expect(selectGeoById({ geoCities: [aCity(fields)] })).toEqual(expected);
});

it('reads where the network address is', () => {
  const geoIp = { country: 'ru', region: 'Урал' };
  const read = (gity: UserGeoFragment | null, ip: typeof geoIp | null = geoIp) =>
    selectGeoIpInfoQuery({ geoIpInfo: { geoIp: ip, gity, usedDefaultGity: null } });
  expect(read(aCity())).toEqual({ geoIp, geoCity: city, usedDefaultGity: false });
  expect(read(aCity({ hostname: null }))).toEqual({ geoIp, geoCity: undefined, usedDefaultGity: false });
  expect([read(null), read(aCity(), null), selectGeoIpInfoQuery({ geoIpInfo: null })]).toEqual(
    Array(3).fill(undefined),
  );
});

it('reads a district together with its city', () => {
  const read = (place: object) =>
    selectGetGeoplaceByIdQuery({
      geoplacesByIds: [{ _id: '123', name: 'Уралмаш', geoCity: aCity(), ...place }],
    });
  expect(read({})).toEqual({ geoplace: { geoplaceId: 123, name: 'Уралмаш' }, geoCity: city });
  expect([read({ name: '' }), read({ geoCity: aCity({ uId: null }) }), read({ _id: null })]).toEqual(
    Array(3).fill(undefined),
  );
});

it.each([
  [{ geoCityId: 'msk' }, 'msk-no-gpId'],
  [{ geoCityId: 'msk', geoplaceId: 0 }, 'msk-no-gpId'],
  [{ geoCityId: 'msk', geoplaceId: 15 }, 'msk-15'],
  [{ geoCityId: 'msk', geoplaceId: '15' }, 'msk-15'],
])('gives %j the key "%s"', (choice, key) => {
  expect(getSuggestionItemKey(choice)).toBe(key);
});

it.each([
  ['ru', 'ru', 'Москва', undefined],
  ['ru', 'ru', 'Московская область', 'Московская область'],
  ['ru', 'ru', '', undefined],
  ['ru', 'by', 'Москва', 'Страна'],
  ['ru', 'by', 'Область', 'Страна, Область'],
  ['ru', 'by', null, 'Страна'],
  [undefined, 'ru', 'Область', 'Страна, Область'],
])(
  'for a customer of %s describes a city of %s in "%s" as "%s"',
  (current, countryId, regionName, description) => {
    const node = {
      name: 'Москва',
      geoCityId: 'msk',
      geoplaceId: null,
      countryName: 'Страна',
      countryId,
      regionName,
    };
    const items = createGeoSuggestionsSelector(current)({
      suggestions: { edges: [null, { node: null }, { node }] },
    });
    expect(items).toEqual([
      {
        key: 'msk-no-gpId',
        text: 'Москва',
        description,
        node: { ...node, geoplaceId: undefined, regionName: regionName || null },
      },
    ]);
  },
);
