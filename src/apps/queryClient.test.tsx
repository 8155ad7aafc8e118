import { focusManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { GqlHttpError } from '@core/network';
import { spyOnToasts } from '../../tests/toasts';
import { makeQueryClient } from './queryClient';

const showToast = spyOnToasts();
const fail = (error: unknown) => async () => {
  throw error;
};

it.each([
  [[{ message: 'No such order' }], 'Received gql error'],
  [new GqlHttpError(500), 'Received gql http error'],
  [new GqlHttpError(401), undefined],
  [new Error('Broken'), 'Received unknown error'],
  [new TypeError('Network request failed'), undefined],
  [new DOMException('', 'AbortError'), undefined],
])('a query that fails with %o is logged as: %s', async (error, message) => {
  const log = vi.spyOn(logger, 'error').mockReturnValue(undefined);
  const failed = makeQueryClient().fetchQuery({ queryKey: ['Client', {}], queryFn: fail(error) });
  await expect(failed).rejects.toBe(error);
  const data = expect.objectContaining({
    event: { action: 'query' },
    velto: { graphql: { name: 'Client' } },
  });
  expect(log.mock.calls).toEqual(message ? [[data, message]] : []);
});

it('tells whoever is offline that a request has failed', async () => {
  vi.spyOn(logger, 'error').mockReturnValue(undefined);
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const client = makeQueryClient();
  const mutation = client.getMutationCache().build(client, { mutationFn: fail(new Error('Broken')) });
  await expect(mutation.execute(undefined)).rejects.toThrow('Broken');
  await waitFor(() =>
    expect(showToast).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('нет интернета'), {
      design: 'danger',
    }),
  );
});

it('tries again when a screen is opened again, but not for every reader of a failure', async () => {
  vi.spyOn(logger, 'error').mockReturnValue(undefined);
  const client = makeQueryClient();
  const queryFn = vi.fn(fail(new Error('Broken')));
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const open = () => renderHook(() => useQuery({ queryKey: ['Profile'], queryFn }), { wrapper });
  const screen = open();
  await waitFor(() => expect(screen.result.current.isError).toBe(true));
  const beside = open();
  expect(beside.result.current.isError).toBe(true);
  expect(queryFn).toHaveBeenCalledOnce();

  screen.unmount();
  beside.unmount();
  await Promise.resolve();
  const later = open();
  expect(later.result.current.isLoading).toBe(true);
  await waitFor(() => expect(later.result.current.isError).toBe(true));
  expect(queryFn).toHaveBeenCalledTimes(2);
});

it('counts as in front when it is drawn anew, after it was closed in the background', () => {
  const client = makeQueryClient();
  client.mount();
  focusManager.setFocused(false);
  client.unmount();
  client.mount();
  expect(focusManager.isFocused()).toBe(true);
  client.unmount();
});

it('asks again for what has failed once the network is back, and for nothing else', async () => {
  const load = vi.fn(async () => 'Анна');
  const loadOnline = vi
    .fn(async () => 'Мария')
    .mockRejectedValueOnce(new TypeError('Network request failed'));
  let breakOff = () => {};
  const loadOverOldConnection = vi
    .fn(async () => 'Олег')
    .mockReturnValueOnce(
      new Promise((_done, reject) => (breakOff = () => reject(new TypeError('Network request failed')))),
    );
  const client = makeQueryClient();
  const { result } = renderHook(
    () => ({
      loaded: useQuery({ queryKey: ['Client'], queryFn: load, staleTime: 0 }),
      failed: useQuery({ queryKey: ['Profile'], queryFn: loadOnline }),
      running: useQuery({ queryKey: ['Chat'], queryFn: loadOverOldConnection }),
    }),
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  await waitFor(() => expect(result.current.failed.isError).toBe(true));
  window.dispatchEvent(new Event('online'));
  await waitFor(() => expect(result.current.failed.data).toBe('Мария'));
  breakOff();
  await waitFor(() => expect(result.current.running.data).toBe('Олег'));
  expect(result.current.loaded.data).toBe('Анна');
  expect(load).toHaveBeenCalledOnce();
});
