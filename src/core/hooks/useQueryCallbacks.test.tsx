import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useQueryCallbacks } from './useQueryCallbacks';

it('tells of each fetch, also of an equal answer, and of nothing else', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: Infinity } } });
  client.setQueryData(['cats'], 'cached');
  const queryFn = vi.fn<() => Promise<string | null>>();
  const told: unknown[] = [];
  const { rerender } = renderHook(
    () => {
      useQuery({ queryKey: ['cats'], queryFn, select: () => undefined });
      useQueryCallbacks(['cats'], {
        onSuccess: (answer) => told.push(answer),
        onError: (error) => told.push(`failed: ${String(error)}`),
      });
    },
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  rerender();
  queryFn
    .mockResolvedValueOnce('Tom')
    .mockResolvedValueOnce('Tom')
    .mockRejectedValueOnce('lost')
    .mockRejectedValueOnce('lost')
    .mockResolvedValueOnce(null);
  for (let fetches = 0; fetches < 5; fetches += 1) await act(() => client.refetchQueries());
  await act(async () => void client.setQueryData(['cats'], 'patched'));
  await act(async () => void client.setQueryData(['dogs'], 'Rex'));
  expect(told).toEqual(['Tom', 'Tom', 'failed: lost', 'failed: lost', null]);
});
