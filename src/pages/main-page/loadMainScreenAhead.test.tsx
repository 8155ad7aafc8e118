import { renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { whenLoadedAhead } from '@core/gql/loadAhead';
import { logger } from '@core/logger';
import { deleteToken, setToken } from '@core/network';
import { wait } from '@core/waiting';
import { secureStorage } from '@platform/secure-storage';
import type { Fault } from '../../../stand/faults';
import { holdAnswers, withStand } from '../../../tests/withStand';
import { useMainBlocksQuery } from './api/MainBlocks.generated';
import { loadMainScreenAhead } from './loadMainScreenAhead';

async function start(...faults: Fault[]) {
  const { stand, queryClient, wrapper } = withStand({ isSignedIn: false, faults });
  await setToken(stand.session()!);
  return {
    queryClient,
    wrapper,
    asked: () => stand.received.requests.filter(({ operation }) => operation === 'MainBlocks').length,
  };
}
const variables = { geoCityId: 'msk' };

it('leaves a failure to the screen, which asks anew', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { queryClient, wrapper, asked } = await start({ operation: 'MainBlocks', kind: 'status' });
  await loadMainScreenAhead(queryClient);
  const { result } = renderHook(() => useMainBlocksQuery(variables), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(asked()).toBe(2);
});

it('keeps nothing of a customer who signs out meanwhile', async () => {
  const { queryClient, asked } = await start();
  const answer = holdAnswers();
  const loading = loadMainScreenAhead(queryClient);
  await waitFor(() => expect(asked()).toBe(1));
  await queryClient.resetQueries();
  answer();
  await Promise.all([loading, whenLoadedAhead(queryClient)]);
  await wait(50); // a late response would be cached by now
  expect(queryClient.getQueryData(useMainBlocksQuery.getKey(variables))).toBeUndefined();
});

it('asks nothing before the phone is unlocked', async () => {
  const { queryClient, asked } = await start();
  await deleteToken();
  vi.spyOn(secureStorage, 'get').mockRejectedValue(new Error('locked'));
  vi.spyOn(secureStorage, 'isLocked').mockReturnValue(true);
  await loadMainScreenAhead(queryClient);
  expect(asked()).toBe(0);
});
