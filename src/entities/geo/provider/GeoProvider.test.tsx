import { useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { HeadersProvider } from '@core/headers';
import { gqlRequest, setToken } from '@core/network';
import { wait } from '@core/waiting';
import { useClient } from '@entities/client';
import { GeoProvider, useUserGeo } from '..';
import { issueToken } from '../../../../stand/auth/sessions';
import { aCustomer } from '../../../../stand/client/customers';
import type { Stand } from '../../../../stand/stand';
import { spyOnToasts } from '../../../../tests/toasts';
import { holdAnswers, withStand } from '../../../../tests/withStand';
import { useWriteUserGeo } from './useSetUserGeo';

const showToast = spyOnToasts();

type Prepared = Parameters<typeof withStand>[0] & {
  /** Runs before the app starts. */
  prepare?: (stand: Stand) => void;
  useScreen?: () => void;
};

/** The location as screens see it: [city, district, is ready, has to choose a city]. */
function openApp({ prepare, useScreen, ...options }: Prepared = {}) {
  const { stand, queryClient, wrapper: Wrapper } = withStand(options);
  prepare?.(stand);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Wrapper>
      <HeadersProvider>
        <GeoProvider>{children}</GeoProvider>
      </HeadersProvider>
    </Wrapper>
  );
  const { result } = renderHook(
    () => {
      useScreen?.();
      return useUserGeo((geo) => geo);
    },
    { wrapper },
  );
  return {
    stand,
    queryClient,
    choose: (geoCityId: string, geoplaceId?: string | number, clientId = '42') =>
      act(() => result.current.setUserGeo({ geoCityId, geoplaceId }, clientId)),
    cityId: () => result.current.cityId,
    geo: () => {
      const { geoCity, geoplace, isReady, needGeoVerification } = result.current;
      return [geoCity?.id, geoplace?.geoplaceId, isReady, needGeoVerification];
    },
  };
}

const writesOf = ({ received }: Stand) =>
  received.requests
    .filter(({ operation }) => operation === 'SetClientDataString')
    .map(({ variables }) => variables);

const withoutCity = ({ world }: Stand) =>
  void Object.assign(world.customers[0]!, { cityId: null, placeId: null });

it("shows the district's own city, and names it in requests", async () => {
  const { geo, stand, queryClient } = openApp({
    prepare: ({ world }) => void Object.assign(world.customers[0]!, { cityId: 'spb', placeId: '15' }),
  });
  expect(geo()).toEqual([undefined, undefined, false, 'unknown']);
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  await act(() => queryClient.refetchQueries({ queryKey: useClient.getKey() }));
  expect(stand.received.requests.at(-1)?.headers).toMatchObject({ 'x-brel-gity': 'msk' });
});

it('names no city that the server has given up', async () => {
  const { cityId } = openApp({
    faults: [{ operation: 'GetGeoById', kind: 'slow', ms: 300 }],
    prepare: ({ world }) => void Object.assign(world.customers[0]!, { cityId: 'gone', placeId: null }),
  });
  await waitFor(() => expect(cityId()).toBe('gone'));
  await waitFor(() => expect(cityId()).toBeUndefined());
});

it('changes the city, and back while the former one is still fresh in the cache', async () => {
  const { geo, stand, choose } = openApp();
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  await choose('spb');
  await waitFor(() => expect(geo()).toEqual(['spb', undefined, true, 'noneed']));
  await choose('msk', 15);
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  expect(writesOf(stand)).toEqual([
    { clientId: '42', key: 'GEO', value: 'spb' },
    { clientId: '42', key: 'GEOPLACE', value: null },
    { clientId: '42', key: 'GEO', value: 'msk' },
    { clientId: '42', key: 'GEOPLACE', value: '15' },
  ]);
  expect(showToast).not.toHaveBeenCalled();
});

it('names the new city in the first request that is made for it', async () => {
  const askFor = gqlRequest('query ForCity { __typename }');
  const { stand, choose } = openApp({
    useScreen: () => {
      const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
      useQuery({ queryKey: [cityId], queryFn: askFor, enabled: Boolean(cityId) });
    },
  });
  const asked = () => stand.received.requests.filter(({ operation }) => operation === 'ForCity');
  const cities = () => asked().map(({ headers }) => headers['x-brel-gity']);
  await waitFor(() => expect(cities()).toEqual(['msk']));
  await choose('spb');
  await waitFor(() => expect(cities()).toEqual(['msk', 'spb']));
});

it('keeps to the last choice, however slow the one before it is', async () => {
  const { geo, stand, queryClient, choose } = openApp();
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  stand.fault({ operation: 'SetClientDataString', kind: 'slow', times: 2, ms: 300 });
  await choose('spb');
  await choose('msk', 15);
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  expect(stand.world.customers[0]).toMatchObject({ cityId: 'msk', placeId: '15' });
});

it('sends nothing in the name of who signs in before its turn has come', async () => {
  const { stand, wrapper } = withStand({ isSignedIn: false });
  await setToken(stand.session()!);
  const answer = holdAnswers();
  const { result } = renderHook(() => useWriteUserGeo(), { wrapper });
  const first = result.current({ geoCityId: 'spb' }, '42');
  const second = expect(result.current({ geoCityId: 'msk' }, '42')).rejects.toThrow('signed out');
  await waitFor(() => expect(writesOf(stand)).toHaveLength(2));
  const other = aCustomer({ id: '43' });
  stand.world.customers.push(other);
  await setToken(issueToken(stand.world, other));
  answer();
  await Promise.all([first, second]);
  expect(writesOf(stand)).toHaveLength(2);
});

it.each([
  ['does not take it', undefined, '43', 'msk'],
  ['loses its answer', { operation: 'SetClientDataString', kind: 'lostReply', times: 2 }, '42', 'spb'],
] as const)(
  'tells of a failed change when the server %s, and shows what that has',
  async (_how, fault, clientId, cityId) => {
    const { geo, stand, choose } = openApp();
    await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
    if (fault) stand.fault(fault);
    await choose('spb', undefined, clientId);
    await waitFor(() => expect(showToast).toHaveBeenCalledOnce());
    expect(showToast).toHaveBeenCalledWith('Что-то пошло не так, повторите позже', { design: 'danger' });
    await waitFor(() => expect(geo()[0]).toBe(cityId));
  },
);

it('tells nobody else of a failed change', async () => {
  const { geo, stand, choose, queryClient } = openApp({ isSignedIn: false });
  await setToken(stand.session()!);
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  stand.fault({ operation: 'SetClientDataString', kind: 'status', times: 2 });
  const answer = holdAnswers();
  await choose('spb');
  await waitFor(() => expect(writesOf(stand)).toHaveLength(2));
  const other = aCustomer({ id: '43' });
  stand.world.customers.push(other);
  await setToken(issueToken(stand.world, other));
  answer();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await act(() => wait(0));
  expect(showToast).not.toHaveBeenCalled();
});

it('asks again for a city that could not be loaded', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { geo } = openApp({
    prepare: ({ fault }) => fault({ operation: 'GetGeoplaceById', kind: 'status' }),
  });
  await waitFor(() => expect(geo()).toEqual([undefined, undefined, true, 'noneed']));
  act(() => void vi.advanceTimersByTime(1000));
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
});

it('gives a customer without a city that of the network address', async () => {
  const { geo, stand } = openApp({
    prepare(server) {
      withoutCity(server);
      server.fault({ operation: 'SetClientDataString', kind: 'slow', times: 2, ms: 200 });
    },
  });
  await waitFor(() => expect(geo()).toEqual([undefined, undefined, false, 'noneed']));
  await waitFor(() => expect(geo()).toEqual(['msk', undefined, true, 'noneed']));
  expect(writesOf(stand)).toEqual([
    { clientId: '42', key: 'GEO', value: 'msk' },
    { clientId: '42', key: 'GEOPLACE', value: null },
  ]);
});

it.each(['graphqlError', 'hang'] as const)(
  'lets the app go on when that city cannot be written (%s), and does not insist',
  async (kind) => {
    vi.useFakeTimers({ shouldAdvanceTime: true });
    const { geo, stand, queryClient } = openApp({
      prepare(server) {
        withoutCity(server);
        server.fault({ operation: 'SetClientDataString', kind, times: 9 });
      },
    });
    await waitFor(() => expect(writesOf(stand)).toHaveLength(2));
    if (kind === 'hang') act(() => void vi.advanceTimersByTime(15_000));
    await waitFor(() => expect(geo()).toEqual([undefined, undefined, true, 'noneed']));
    await act(() => queryClient.refetchQueries());
    expect(writesOf(stand)).toHaveLength(2);
    expect(showToast).not.toHaveBeenCalled();
  },
);

it.each([
  ['a customer of whose city nothing is known', { world: 'nocity' }, 'need'],
  ['a visitor', { isSignedIn: false }, 'unknown'],
  [
    'a server that fails',
    {
      prepare: ({ fault }: Stand) => {
        fault({ operation: 'Client', kind: 'status' });
        fault({ operation: 'GetGeoIpInfo', kind: 'status' });
      },
    },
    'unknown',
  ],
] as const)('is ready without a city for %s', async (_whom, options, verification) => {
  const { geo } = openApp(options);
  await waitFor(() => expect(geo()).toEqual([undefined, undefined, true, verification]));
});

it('forgets the city of whoever signs out', async () => {
  const { geo, stand, queryClient } = openApp();
  await waitFor(() => expect(geo()).toEqual(['msk', 15, true, 'noneed']));
  stand.world.customers = []; // so nobody is signed in
  await act(() => queryClient.resetQueries());
  await waitFor(() => expect(geo()).toEqual([undefined, undefined, true, 'noneed']));
  await act(() => queryClient.refetchQueries({ queryKey: useClient.getKey() }));
  expect(stand.received.requests.at(-1)?.headers).not.toHaveProperty('x-brel-gity');
});
