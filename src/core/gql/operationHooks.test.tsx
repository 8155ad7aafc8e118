import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { operationHooks } from './operationHooks';

const sent = vi.fn<(document: string, variables: unknown, signal?: AbortSignal) => Promise<unknown>>();
const { queryHook, pagedQueryHook, mutationHook } = operationHooks(
  (document, variables) => (context) => sent(document, variables, context?.signal) as never,
);
afterEach(() => void sent.mockReset());
type Variables = { input?: string; cursor?: string };
const useCats = queryHook<Variables, Variables>('Cats', 'query Cats');
const useInfiniteCats = pagedQueryHook<Variables, Variables>('Cats', 'query Cats');
const useNameCat = mutationHook<Variables, Variables>('NameCat', 'mutation NameCat');

it('gives each operation its key', () => {
  expect([useCats.getKey(), useCats.getKey({}), useInfiniteCats.getKey(), useNameCat.getKey()]).toEqual([
    ['Cats'],
    ['Cats', {}],
    ['Cats.infinite'],
    ['NameCat'],
  ]);
});

function open(onNamed?: (name?: string) => void) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(
    () => ({
      cats: useCats({ input: 'a' }),
      pages: useInfiniteCats({ input: 'a', cursor: '0' }, { getNextPageParam: () => ({ cursor: '1' }) }),
      name: useNameCat({ onSuccess: (_answer, variables) => onNamed?.(variables?.input) }),
    }),
    { wrapper },
  );
  return { client, result };
}

it('sends the variables, with those of the next page in place of the first', async () => {
  sent.mockImplementation(async (_document, variables) => variables);
  const onNamed = vi.fn();
  const { result } = open(onNamed);
  await waitFor(() => expect(result.current.pages.hasNextPage && result.current.cats.data).toBeTruthy());
  await act(() => result.current.pages.fetchNextPage());
  await act(() => result.current.name.mutateAsync({ input: 'Tom' }));
  expect(onNamed.mock.calls).toEqual([['Tom']]);
  expect(sent.mock.calls.map(([document, variables]) => [document, variables])).toEqual([
    ['query Cats', { input: 'a' }],
    ['query Cats', { input: 'a', cursor: '0' }],
    ['query Cats', { input: 'a', cursor: '1' }],
    ['mutation NameCat', { input: 'Tom' }],
  ]);
});

it('gives up on a silent server, but not on a mutation', async () => {
  vi.useFakeTimers();
  sent.mockImplementation(
    (_document, _variables, signal) =>
      new Promise((_answer, fail) => signal?.addEventListener('abort', () => fail(signal.reason))),
  );
  const { result } = open();
  act(() => result.current.name.mutate({ input: 'Tom' }));
  const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  const states = () => Object.values(result.current).map(({ status }) => status);
  await wait(29_999);
  expect(states()).toEqual(['pending', 'pending', 'pending']);
  await wait(1);
  expect(states()).toEqual(['error', 'error', 'pending']);
  expect(result.current.cats.error).toMatchObject({ message: 'Network request failed' });
});

it('can cancel a query, but no page', async () => {
  sent.mockReturnValue(new Promise(() => {}));
  const { client } = open();
  await act(() => client.cancelQueries());
  expect(sent.mock.calls.map(([, , signal]) => signal?.aborted)).toEqual([true, false]);
});
