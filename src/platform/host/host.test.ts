import { expect, it, vi } from 'vitest';
import { tokenModule } from './modules';
import { getEndpoints, getNotificationsStatus, setNativeToken } from '.';

const tokenFor = (claims: object) => `header.${btoa(JSON.stringify(claims))}.signature`;

it('names the customer to the host', () => {
  const saved = vi.spyOn(tokenModule, 'saveToken');
  const claims = [{ roles: { customer: 42 } }, { roles: { customer: 0 } }, { roles: { customer: '' } }, {}];
  for (const each of claims) setNativeToken(tokenFor(each));
  expect(saved.mock.calls.map(([, customer]) => customer)).toEqual(['42', null, null, null]);

  expect(() => setNativeToken('not a token')).toThrow();
  expect(saved).toHaveBeenCalledTimes(claims.length);
});

it.each([
  [[1, 0], { marketing: true, transactional: false }],
  [[true], null],
  [[], null],
  [null, null],
])('reads the switches %j', async (statuses, switches) => {
  vi.spyOn(tokenModule, 'getNotificationsStatuses').mockResolvedValue(statuses);
  expect(await getNotificationsStatus()).toEqual(switches);
});

it.each([
  ['', null],
  ['null', null],
  ['{"gateEndpoint":"a"}', { gateEndpoint: 'a' }],
])('reads the endpoints "%s"', async (text, endpoints) => {
  vi.spyOn(tokenModule, 'getEndpoints').mockResolvedValue(text);
  expect(await getEndpoints()).toEqual(endpoints);
});
