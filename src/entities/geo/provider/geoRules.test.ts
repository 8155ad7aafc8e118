import { expect, it } from 'vitest';
import { type GeoFacts, getDefaultCityId, getGeoVerification, isGeoReady } from './geoRules';

const isAsked = true;
const inCity = { id: '42', geoCityId: 'spb' };
const nowhere = { id: '42', geoCityId: null };
const networkCityId = 'msk';

it.each<[string, GeoFacts, [defaultCity?: string, isReady?: boolean, verification?: string]]>([
  ['nothing', { isAsked: false }, [undefined, false, undefined]],
  ['half', { isAsked: false, client: nowhere, networkCityId }, [undefined, false, undefined]],
  ['no customer', { isAsked, networkCityId }, [undefined, true, undefined]],
  ['a city', { isAsked, client: inCity }, [undefined, true, 'noneed']],
  ['two cities', { isAsked, client: inCity, networkCityId }, [undefined, true, 'noneed']],
  ["the network's city", { isAsked, client: nowhere, networkCityId }, ['msk', false, 'noneed']],
  ['no city', { isAsked, client: nowhere }, [undefined, true, 'need']],
])('decides when %s is known', (_what, facts, expected) => {
  expect([getDefaultCityId(facts), isGeoReady(facts, false), getGeoVerification(facts)]).toEqual(expected);
  expect(isGeoReady(facts, true)).toBe(facts.isAsked);
});
