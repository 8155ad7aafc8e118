import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { operationHooks } from './operationHooks';

const sent = vi.fn();
const { queryHook, pagedQueryHook, mutationHook } = operationHooks(
  (document, variables, headers) => async (context) => {
    sent(document, variables, headers, context?.signal);
    return variables as never;
  },
);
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

it('can cancel a query, and neither a page nor a mutation', async () => {
  const client = new QueryClient();
  const heard = vi.fn<(name?: string) => void>();
  const { result } = renderHook(
    () => ({
      cats: useCats({ input: 'a' }),
      pages: useInfiniteCats({ input: 'a', cursor: '0' }, { getNextPageParam: () => ({ cursor: '1' }) }),
      name: useNameCat({ onSuccess: (_answer, variables) => heard(variables?.input) }),
    }),
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  await waitFor(() => expect(result.current.pages.hasNextPage && result.current.cats.data).toBeTruthy());
  await act(() => result.current.pages.fetchNextPage());
  await act(() => result.current.name.mutateAsync({ input: 'Tom' }));
  expect(heard.mock.calls).toEqual([['Tom']]);
  expect(sent.mock.calls).toEqual([
    ['query Cats', { input: 'a' }, undefined, expect.any(AbortSignal)],
    ['query Cats', { input: 'a', cursor: '0' }, undefined, undefined],
    ['query Cats', { input: 'a', cursor: '1' }, undefined, undefined],
    ['mutation NameCat', { input: 'Tom' }, undefined, undefined],
  ]);
});
