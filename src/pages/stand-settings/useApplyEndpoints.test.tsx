import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { getApiConfig } from '@core/endpoints';
import { HeadersProvider } from '@core/headers';
import { getToken, RtpConnectionProvider, setToken } from '@core/network';
import { keyValue } from '@platform/storage';
import { spyOnToasts } from '../../../tests/toasts';
import { useApplyEndpoints } from './useApplyEndpoints';

const showToast = spyOnToasts();
const before = 'We will now log you out. Please wait...';
const endpoints = (name: string) => ({
  gateEndpoint: `https://${name}.example`,
  rtpEndpoint: `https://${name}.example/socket.io`,
});

const gateway = vi.fn<typeof fetch>();

beforeEach(async () => {
  vi.useFakeTimers();
  gateway.mockReset().mockImplementation(async () => new Response('{"data":{"__typename":"Query"}}'));
  vi.stubGlobal('fetch', gateway);
  await setToken('live');
});

function applyAll(...names: string[]) {
  const client = new QueryClient();
  const { result } = renderHook(() => useApplyEndpoints(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <HeadersProvider>
          <RtpConnectionProvider onAccountChanged={() => () => {}}>{children}</RtpConnectionProvider>
        </HeadersProvider>
      </QueryClientProvider>
    ),
  });
  return act(async () => {
    const changes = names.map((name) => result.current(endpoints(name)));
    await vi.advanceTimersByTimeAsync(12_000);
    await Promise.all(changes);
  });
}

it('has dropped the token before requests go to the new stand, and heeds one press at a time', async () => {
  const store = keyValue.set.bind(keyValue);
  const tokens: (string | null)[] = [];
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => {
    tokens.push(await getToken());
    await store(key, value);
  });
  await applyAll('one', 'two');
  expect(tokens).toEqual([null]);
  const [address, init] = gateway.mock.calls[0]!;
  expect([address, new Headers(init?.headers).has('authorization')]).toEqual([
    'https://one.example/graphql',
    false,
  ]);
  expect((await getApiConfig()).gqlApi).toBe('https://one.example/graphql');
  expect(showToast.mock.calls).toEqual([[before, { design: 'default' }]]);
});

const stayingSilent: typeof fetch = (_address, init) =>
  new Promise((_answer, fail) => init!.signal!.addEventListener('abort', () => fail(new Error('Aborted'))));

it.each([
  ['silent', stayingSilent],
  ['no gateway', async () => new Response('<h1>Welcome</h1>')],
])('changes nothing when the new server is %s', async (_what, answer) => {
  gateway.mockImplementation(answer);
  const config = await getApiConfig();
  await applyAll('one');
  expect([await getToken(), await getApiConfig()]).toEqual(['live', config]);
  expect(showToast.mock.calls).toEqual([
    [before, { design: 'default' }],
    ['The new gateway does not answer. Nothing was changed', { design: 'danger' }],
  ]);
});

it('tells when the endpoints could not be kept', async () => {
  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Full'));
  await applyAll('one');
  expect(showToast.mock.calls).toEqual([
    [before, { design: 'default' }],
    ['Failed to save the endpoints', { design: 'danger' }],
  ]);
});
