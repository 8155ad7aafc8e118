import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { fetchWithAuthentication } from '../network/authFetch';
import { gqlRequest, gqlRequestAnonymous } from '../network/gqlRequest';
import { setToken } from '../network/token';
import { HeadersProvider, useHeadersSelector } from '.';

/** The headers we add to each kind of request. */
async function sentHeaders() {
  const sent: Record<string, string>[] = [];
  vi.stubGlobal('fetch', async (_address: string, { headers }: RequestInit = {}) => {
    const all = [...new Headers(headers).entries()];
    sent.push(Object.fromEntries(all.filter(([name]) => name !== 'content-type')));
    return new Response('{"data":{}}');
  });
  await gqlRequest('query')();
  await gqlRequestAnonymous('query')();
  await fetchWithAuthentication('address');
  const [authenticated, anonymous, plain] = sent;
  return { authenticated, anonymous, plain };
}

it('sends what is known of the app, the customer and the city with each kind of request', async () => {
  const { result } = renderHook(() => useHeadersSelector((state) => state), { wrapper: HeadersProvider });
  const { setLocation, setAppName, setAppVersion } = result.current;
  const platform = { 'x-brel-consumer': 'MOBILE', 'x-brel-ui-type': 'WEB' };
  const asNobody = { 'x-new-auth-compatible': '1', 'x-gate-force-anon': '1' };
  expect(await sentHeaders()).toEqual({
    authenticated: platform,
    anonymous: { ...platform, ...asNobody },
    plain: platform,
  });

  await setToken(`.${btoa('{}')}.`);
  act(() => (setLocation('msk'), setAppName('VELTO-X'), setAppVersion('2.4.0')));
  const app = { ...platform, 'x-brel-ui-app': 'VELTO-X', 'x-brel-ui-ver': '2.4.0' };
  const city = { 'x-brel-gity': 'msk' };
  const session = { authorization: 'Bearer .e30=.' };
  expect(await sentHeaders()).toEqual({
    authenticated: { ...app, ...city, ...session },
    anonymous: { ...app, ...city, ...asNobody },
    plain: { ...app, ...session },
  });

  act(() => setLocation(''));
  expect((await sentHeaders()).authenticated).toEqual({ ...app, ...session });
});

it('tells who forgot the provider', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(() => useHeadersSelector((state) => state.location))).toThrow(
    'HeadersContext is not initialized',
  );
});
