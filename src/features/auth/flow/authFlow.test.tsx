import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { useClient } from '@entities/client';
import { keyValue } from '@platform/storage';
import { withStand } from '../../../../tests/withStand';
import type { AuthParams } from '../authParams';
import { AuthAppProvider, useAuthAppContext } from './AuthAppProvider';
import { checkHasAuthFlow, clearAuthFlowState, saveAuthFlowScreen } from './savedAuthFlow';

const TYPE = 'ABANDONED_AUTH_FLOW_TYPE_VALUE';
const SCREEN = 'ABANDONED_AUTH_FLOW_SCREEN_VALUE';

function runApp() {
  const { wrapper: Wrapper, ...stand } = withStand();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Wrapper>
      <AuthAppProvider authParams={{} as AuthParams}>{children}</AuthAppProvider>
    </Wrapper>
  );
  const { result } = renderHook(() => ({ flow: useAuthAppContext(), client: useClient().data }), { wrapper });
  return { ...stand, result, flow: () => result.current.flow };
}

it('resumes at the saved screen after a restart', async () => {
  await keyValue.set(TYPE, 'registration');
  const onlyType = runApp();
  await waitFor(() => expect(onlyType.flow().isLoading).toBe(false));
  expect(onlyType.flow()).toMatchObject({ authEvent: 'registration', initialRoute: undefined });
  expect(await checkHasAuthFlow()).toBe(false);

  await saveAuthFlowScreen('auth/addPhoto');
  const { flow } = runApp();
  expect(flow().isLoading).toBe(true);
  await waitFor(() => expect(flow().isLoading).toBe(false));
  expect(flow()).toMatchObject({ authEvent: 'registration', initialRoute: 'auth/addPhoto' });
  expect(await checkHasAuthFlow()).toBe(true);

  await clearAuthFlowState();
  expect([await keyValue.get(TYPE), await keyValue.get(SCREEN)]).toEqual([null, null]);
  await keyValue.set(SCREEN, '');
  expect(await checkHasAuthFlow()).toBe(false);
});

it('ends a sign-in with everything loaded anew', async () => {
  const { result, world, queryClient, flow } = runApp();
  await waitFor(() => expect(result.current.client?.name).toBe('Анна'));
  world.customers[0]!.name = 'Ева';
  await act(async () => {
    await flow().onAuthorizationFinish('login');
    expect(queryClient.getQueryData(useClient.getKey())).toMatchObject({ me: { client: { name: 'Ева' } } });
  });
  expect(flow().authEvent).toBe('login');
  expect(await keyValue.get(TYPE)).toBe('login');
});

it('goes on without its records when the device has no store', async () => {
  const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
  const broken = new Error('disk full');
  vi.spyOn(keyValue, 'get').mockRejectedValue(broken);
  vi.spyOn(keyValue, 'set').mockRejectedValue(broken);
  const { flow } = runApp();
  await waitFor(() => expect(flow().isLoading).toBe(false));
  expect(flow().initialRoute).toBeUndefined();
  await saveAuthFlowScreen('auth/addPhoto');
  expect(error).toHaveBeenLastCalledWith(
    {
      error: broken,
      tags: ['@storage', '#auth'],
      event: { category: 'storage', action: 'saveAuthFlowScreen' },
    },
    'Failed to save auth flow state',
  );
});

it('fails outside its provider', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(() => useAuthAppContext())).toThrow('Empty AuthAppContext');
});
