import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useQueryCallbacks } from './useQueryCallbacks';

it('tells of a cached answer, of each new one and of each failure', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: Infinity } } });
  client.setQueryData(['cats'], 1);
  const queryFn = vi.fn<() => Promise<number>>();
  const onSuccess = vi.fn();
  const onError = vi.fn();
  const { rerender } = renderHook(
    () => useQueryCallbacks(useQuery({ queryKey: ['cats'], queryFn }), { onSuccess, onError }),
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  rerender();
  queryFn.mockResolvedValueOnce(2).mockRejectedValueOnce('lost').mockRejectedValueOnce('lost again');
  for (const told of [2, 3, 4]) {
    await act(() => client.refetchQueries());
    await waitFor(() => expect([...onSuccess.mock.calls, ...onError.mock.calls]).toHaveLength(told));
  }
  expect(onError.mock.calls).toEqual([['lost'], ['lost again']]);
  expect(onSuccess.mock.calls).toEqual([[1], [2]]);
});
