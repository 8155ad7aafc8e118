import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { keyValue } from '@platform/storage';
import { useApiConfig, useSetApiEndpoints } from './useApiConfig';

it('follows the endpoints that are set, unless they cannot be kept', async () => {
  const client = new QueryClient();
  const { result } = renderHook(() => ({ config: useApiConfig(), change: useSetApiEndpoints() }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const change = (gateEndpoint: string) =>
    act(() =>
      result.current.change.mutateAsync({ gateEndpoint, rtpEndpoint: 'https://socket', logEndpoint: '' }),
    );
  await change('https://one');
  await waitFor(() => expect(result.current.config.data?.gqlApi).toBe('https://one/graphql'));

  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Full'));
  expect(await change('https://two')).toBeUndefined();
  expect(result.current.config.data?.gqlApi).toBe('https://one/graphql');
});
