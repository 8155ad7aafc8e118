import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import * as network from '@core/network';
import { getToken, setToken } from '@core/network';
import { wait } from '@core/waiting';
import { crashReporter } from '@platform/crash-reporter';
import { keyValue } from '@platform/storage';
import { issueToken } from '../../../stand/auth/sessions';
import { aCustomer } from '../../../stand/client/customers';
import { spyOnToasts } from '../../../tests/toasts';
import { holdAnswers, withStand } from '../../../tests/withStand';
import { onLogout } from './logout';
import {
  type ClientQuery,
  useClient,
  useClientOptimisticUpdate,
  useDeleteClient,
  useOnAccountChanged,
  useSetClientDataMutation,
  useSetClientDataStringMutation,
  useSetNotificationsMktSubscriptionsMutation,
  useSetNotificationsTransactionalMutation,
  useUploadClientImage,
} from '.';

const showToast = spyOnToasts();
/** A customer with a real session: requests without its token count as a visitor's. */
async function signedIn() {
  const server = withStand({ isSignedIn: false });
  await setToken(server.stand.session()!);
  return server;
}

it('shows a saved change at once, and nobody where nobody is signed in', async () => {
  const { wrapper, queryClient } = withStand();
  const { result } = renderHook(() => ({ client: useClient().data, update: useClientOptimisticUpdate() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.client?.name).toBe('Анна'));
  act(() => result.current.update('name', 'Ева'));
  await waitFor(() => expect(result.current.client).toMatchObject({ id: '42', name: 'Ева' }));
  act(() => result.current.update('name', 'Ада', '43')); // who was signed in when it was sent
  expect(queryClient.getQueryData(useClient.getKey())).toMatchObject({ me: { client: { name: 'Ева' } } });

  const visitor = { me: { __typename: 'AnonymousUser' as const } };
  act(() => void queryClient.setQueryData(useClient.getKey(), visitor));
  act(() => result.current.update('name', 'Ада'));
  expect(queryClient.getQueryData(useClient.getKey())).toEqual(visitor);
});

it('fails where the server refuses what was sent', async () => {
  const { wrapper, stand } = withStand();
  const { result } = renderHook(
    () => ({ data: useSetClientDataMutation(), text: useSetClientDataStringMutation() }),
    { wrapper },
  );
  await act(async () => {
    await expect(result.current.data.mutateAsync({ name: 'Ева' })).resolves.toBeTruthy();
    await expect(result.current.data.mutateAsync({ email: 'eva' })).rejects.toThrow('Проверьте адрес почты');
    const ofSomebodyElse = { clientId: '43', key: 'GEO', value: 'spb' } as const;
    await expect(result.current.text.mutateAsync(ofSomebodyElse)).rejects.toThrow('The value was not saved');
  });
  expect(stand.world.customers[0]).toMatchObject({ name: 'Ева', email: 'anna@example.com', cityId: 'msk' });
});

it("changes the customer's picture, and by which ways the customer is told of things", async () => {
  const { wrapper, stand, queryClient } = withStand();
  const { result } = renderHook(
    () => ({
      client: useClient().data,
      upload: useUploadClientImage().mutateAsync,
      switchOrders: useSetNotificationsTransactionalMutation().mutateAsync,
      switchNews: useSetNotificationsMktSubscriptionsMutation().mutateAsync,
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.client?.notifications.marketing.email).toBe(false));
  const { client: before, upload, switchOrders, switchNews } = result.current;
  const file = new File(['face'], 'file.jpg', { type: 'image/jpeg' });
  await act(async () => {
    await upload({ file });
    await switchOrders({ input: { type: 'sms', value: false } });
    await switchNews({ input: { subscriptions: [{ id: '1', subscribed: true }] } });
    await queryClient.invalidateQueries({ queryKey: useClient.getKey() });
  });
  // Components are updated a moment after a response has arrived.
  await waitFor(() => expect(result.current.client?.avatar).not.toBe(before?.avatar));
  const { client } = result.current;
  expect(client?.notifications).toEqual({
    order: { sms: false, email: true, push: true },
    marketing: { email: true },
  });
  expect(await (await fetch(client!.avatar!)).text()).toBe('face');
  const sent = stand.received.requests.find(({ operation }) => operation === 'UploadClientImage');
  expect(sent).toMatchObject({ variables: {}, files: ['file'] });

  await act(async () => {
    await switchNews({ input: { subscriptions: [] } });
    await queryClient.invalidateQueries({ queryKey: useClient.getKey() });
  });
  await waitFor(() => expect(result.current.client?.notifications.marketing.email).toBe(false));
});

it('signs out step by step', async () => {
  const { queryClient, wrapper } = await signedIn();
  const { result } = renderHook(() => useClient(), { wrapper });
  await waitFor(() => expect(result.current.data?.id).toBe('42'));

  const steps: unknown[] = [];
  const note = async (step: string) => {
    const cached = queryClient.getQueryData<ClientQuery>(useClient.getKey());
    steps.push([step, await getToken(), cached?.me?.__typename]);
  };
  vi.spyOn(crashReporter, 'setUserId').mockImplementation((id) => {
    steps.push(['crash reporter', id]);
    throw new Error('broken');
  });
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  await act(() =>
    onLogout(
      queryClient,
      () => void note('socket closed'),
      () => note('cleaned up'),
    ),
  );
  expect(steps).toEqual([
    ['socket closed', null, 'ClientUser'],
    ['cleaned up', null, 'AnonymousUser'],
    ['crash reporter', ''],
  ]);
  expect(logged).toHaveBeenCalledOnce();
});

it('signs out although the server does not answer', async () => {
  const { queryClient, stand, wrapper } = await signedIn();
  const { result } = renderHook(
    () => {
      const { data, isSuccess } = useClient();
      return { data, isSuccess };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data?.id).toBe('42'));
  stand.fault({ kind: 'hang', times: Infinity });
  const cleanUp = vi.fn();
  await act(() => onLogout(queryClient, () => {}, cleanUp));
  await waitFor(() => expect(result.current).toEqual({ isSuccess: true, data: undefined }));
  expect(cleanUp).toHaveBeenCalledOnce();
});

it("sends nothing in the next customer's name that waited for an earlier request", async () => {
  const { queryClient, stand, wrapper } = await signedIn();
  const { result } = renderHook(() => useSetClientDataMutation({ scope: { id: 'name' } }), { wrapper });
  const sent = () => stand.received.requests.filter(({ operation }) => operation === 'SetClientData');
  stand.fault({ operation: 'SetClientData', kind: 'late', ms: 200 });
  act(() => result.current.mutate({ name: 'Ева' }));
  act(() => result.current.mutate({ name: 'Ада' }));
  await waitFor(() => expect(sent()).toHaveLength(1));
  await act(() =>
    onLogout(
      queryClient,
      () => {},
      () => {},
    ),
  );
  await setToken(stand.session()!);
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await act(() => wait(50));
  expect(sent()).toHaveLength(1);
});

it('leaves nothing of the customer although steps fail, and tells of the first', async () => {
  const { queryClient, wrapper } = await signedIn();
  const { result } = renderHook(() => useClient(), { wrapper });
  await waitFor(() => expect(result.current.data?.id).toBe('42'));
  const fail = (why: string) => () => {
    throw new Error(why);
  };
  vi.spyOn(keyValue, 'remove').mockRejectedValueOnce(new Error('full'));
  const cleanUp = vi.fn();
  await act(() => expect(onLogout(queryClient, fail('closed'), cleanUp)).rejects.toThrow('full'));
  await waitFor(() => expect(result.current.data).toBeUndefined());
  expect(cleanUp).toHaveBeenCalledOnce();
});

it('signs out after the account is deleted, and only then', async () => {
  const { stand, wrapper } = await signedIn();
  const onSuccess = vi.fn();
  const afterLogout = vi.fn();
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const { result } = renderHook(() => useDeleteClient(afterLogout, { onSuccess }), { wrapper });

  const { fetch } = globalThis;
  vi.stubGlobal('fetch', async () => new Response('{"data":{"deleteClient":{"deleted":false}}}'));
  await act(() => result.current.mutateAsync());
  expect(logged).toHaveBeenCalledExactlyOnceWith(
    { msgData: { deleted: false }, event: { action: 'deleteClient' }, tags: ['#userClient'] },
    'wrong result useDeleteClientMutation',
  );
  expect(showToast).toHaveBeenCalledExactlyOnceWith('Не удалось удалить профиль, попробуйте ещё раз', {
    design: 'danger',
  });
  vi.stubGlobal('fetch', async () => new Response('', { status: 500 }));
  await act(() => result.current.mutateAsync().catch(() => {}));
  expect(showToast).toHaveBeenCalledTimes(2);
  expect([onSuccess, afterLogout].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  expect(await getToken()).toBeTruthy();

  vi.stubGlobal('fetch', fetch);
  await act(() => result.current.mutateAsync());
  expect([stand.world.customers.length, await getToken()]).toEqual([0, null]);
  expect(onSuccess.mock.invocationCallOrder[0]).toBeLessThan(afterLogout.mock.invocationCallOrder[0]!);
});

it('leaves the next customer signed in when it is only then confirmed that an account was deleted', async () => {
  const { stand, wrapper } = await signedIn();
  const { result } = renderHook(() => useDeleteClient(() => {}), { wrapper });
  const release = holdAnswers();
  const deletion = result.current.mutateAsync();
  await waitFor(() => expect(stand.world.customers).toEqual([]));
  const next = issueToken(stand.world, aCustomer({ id: '43' }));
  await setToken(next);
  release();
  await act(() => deletion);
  expect(await getToken()).toBe(next);
});

it('does not say that an account was kept when only the sign-out has failed', async () => {
  const { stand, wrapper } = await signedIn();
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const failure = new Error('full');
  vi.spyOn(network, 'getSignedInCustomer').mockResolvedValueOnce('42').mockRejectedValueOnce(failure);
  const { result } = renderHook(() => useDeleteClient(() => Promise.reject(failure)), { wrapper });
  await act(() => result.current.mutateAsync());
  expect([stand.world.customers.length, await getToken()]).toEqual([0, null]);
  expect(showToast).not.toHaveBeenCalled();
  expect(logged.mock.calls).toEqual([
    [expect.objectContaining({ error: failure }), 'Failed to sign out of a deleted account'],
  ]);
});

it('tells of each new account, and of no other change', async () => {
  const { stand, queryClient, wrapper } = await signedIn();
  const listener = vi.fn();
  const removed = vi.fn();
  const { result } = renderHook(() => ({ register: useOnAccountChanged(), client: useClient().data }), {
    wrapper,
  });
  result.current.register(listener);
  result.current.register(removed)();
  await waitFor(() => expect(listener).toHaveBeenCalledOnce());

  await act(() => queryClient.refetchQueries()); // the same customer again
  await act(() =>
    onLogout(
      queryClient,
      () => {},
      () => {},
    ),
  );
  await waitFor(() => expect(result.current.client).toBeUndefined());
  expect(listener).toHaveBeenCalledOnce();

  await setToken(stand.session()!);
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(listener).toHaveBeenCalledTimes(2));
  expect(removed).not.toHaveBeenCalled();
});
