import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { expect, it, vi } from 'vitest';
import { APP_VER } from '@core/app-info';
import { logger } from '@core/logger';
import { md5Hex } from '@core/md5';
import { useClient } from '@entities/client';
import * as identifiers from '@entities/device-identifiers';
import { tokenModule } from '@platform/host/modules';
import { notifications } from '@platform/notifications';
import type { PermissionStatus } from '@platform/permissions';
import { push } from '@platform/push';
import { keyValue } from '@platform/storage';
import { PushNotificationsProvider, usePushNotificationsContext } from '..';
import type { Stand } from '../../../../stand/stand';
import { withStand } from '../../../../tests/withStand';

/** A phone that receives the token "A" once notifications are allowed, and the services that send them. */
function makePhone(permission: PermissionStatus, { uid = 'uid' } = {}) {
  const { stand, queryClient, wrapper: Wrapper } = withStand({ isSignedIn: false });
  let listeners: Parameters<typeof push.configure>[0] | undefined;
  let tellState: (state: AppStateStatus) => void = () => {};
  vi.spyOn(identifiers, 'getAppsFlyerUid').mockResolvedValue(uid);
  const getPermission = vi.spyOn(notifications, 'getPermission').mockResolvedValue(permission);
  vi.spyOn(notifications, 'askPermission').mockImplementation(async () => {
    getPermission.mockResolvedValue('granted');
    return true;
  });
  vi.spyOn(push, 'configure').mockImplementation((given) => {
    listeners = given;
    queueMicrotask(() => given.onRegister('A'));
    return () => (listeners = undefined);
  });
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellState = listener;
    return { remove() {} };
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Wrapper>
      <PushNotificationsProvider>{children}</PushNotificationsProvider>
    </Wrapper>
  );
  const start = () => renderHook(() => usePushNotificationsContext(), { wrapper });
  let app = start();
  const requests = (name: string) => stand.received.requests.filter(({ operation }) => operation === name);

  return {
    stand,
    requests,
    state: () => app.result.current,
    /** Whether order and marketing notifications are on, once this is known for the given permission. */
    async switches(status: PermissionStatus) {
      await waitFor(() => expect(app.result.current.notificationsPermissionStatus).toBe(status));
      return [app.result.current.order.on, app.result.current.marketing.on];
    },
    restart() {
      app.unmount();
      app = start();
    },
    /** The customer returns from the system's settings. */
    returnWith(changed: PermissionStatus) {
      getPermission.mockResolvedValue(changed);
      act(() => tellState('active'));
    },
    signIn: (id: string) =>
      act(
        () =>
          void queryClient.setQueryData<object>(useClient.getKey(), {
            me: { __typename: 'ClientUser', client: { id } },
          }),
      ),
    giveToken: (token: string) => act(() => listeners?.onRegister(token)),
    failToRegister: () => act(() => listeners?.onRegistrationError(new Error('No service'))),
    /**
     * Waits until the services have received exactly these calls: "+A" registers the token, and "-A" removes it.
     */
    expectTold: (order: string[], marketing: string[]) =>
      waitFor(() => expect(toldBy(stand)).toEqual({ order, marketing })),
  };
}

function toldBy({ received }: Stand) {
  const told = { order: [] as string[], marketing: [] as string[] };
  for (const { operation, variables } of received.requests) {
    const { token, optIn } = (variables ?? {}) as { token?: string; optIn?: 0 | 1 };
    if (operation === 'DeviceLogin') told.marketing.push((optIn ? '+' : '-') + token);
    if (operation === 'PushNotificationsLogin') told.order.push(`+${token}`);
    if (operation === 'PushNotificationsLogout') told.order.push(`-${token}`);
  }
  return told;
}

it('registers the phone when it may, once for each token', async () => {
  const phone = makePhone('denied');
  expect(await phone.switches('denied')).toEqual([true, true]);
  await act(async () => expect(await phone.state().requestPermissions()).toBe('granted'));
  await phone.expectTold(['+A'], ['+A']);

  expect(phone.requests('PushNotificationsLogin')[0]?.variables).toEqual({
    app: '2',
    appVersion: APP_VER,
    token: 'A',
  });
  expect(phone.requests('DeviceLogin')).toEqual([
    {
      method: 'POST',
      path: '/api/pushsender/graphql',
      headers: { 'content-type': 'application/json' },
      operation: 'DeviceLogin',
      files: [],
      variables: {
        token: 'A',
        appsFlyerUid: 'uid',
        hash: md5Hex('uid'),
        deviceDateAndTime: expect.stringMatching(/^[A-Z][a-z]{2} [A-Z][a-z]{2} \d\d \d{4}$/),
        deviceType: 'web',
        optIn: 1,
        optInSys: 1,
        timezone: expect.any(String),
        version: APP_VER,
      },
    },
  ]);

  phone.restart();
  await phone.switches('granted');
  phone.giveToken('B');
  await phone.expectTold(['+A', '-A', '+B'], ['+A', '-A', '+B']);
});

it('logs a blocked phone out once, and in again when notifications are allowed', async () => {
  const phone = makePhone('granted');
  await phone.expectTold(['+A'], ['+A']);
  phone.returnWith('blocked');
  await phone.expectTold(['+A', '-A'], ['+A', '-A']);
  phone.restart();
  expect(await phone.switches('blocked')).toEqual([true, true]);
  phone.returnWith('granted');
  await phone.expectTold(['+A', '-A', '+A'], ['+A', '-A', '+A']);
});

it('logs out a blocked phone that an earlier version of the app had logged in, once', async () => {
  await keyValue.set('notifications_token', 'A');
  const phone = makePhone('blocked');
  await phone.expectTold(['-A'], ['-A']);
  phone.restart();
  await phone.switches('blocked');
  phone.returnWith('granted');
  await phone.expectTold(['-A', '+A'], ['-A', '+A']);
});

it('repeats a login that failed, and only that', async () => {
  const phone = makePhone('denied');
  phone.stand.fault({ operation: 'PushNotificationsLogin', kind: 'graphqlError' });
  phone.returnWith('granted');
  await phone.expectTold(['+A'], ['+A']);
  phone.returnWith('granted');
  await phone.expectTold(['+A', '+A'], ['+A']);
});

it('logs the phone in for orders again in the name of each new customer', async () => {
  const phone = makePhone('granted');
  await phone.expectTold(['+A'], ['+A']); // nobody has signed in yet
  phone.signIn('42');
  await phone.expectTold(['+A', '+A'], ['+A']);
  phone.restart();
  await phone.switches('granted');
  phone.signIn('43');
  await phone.expectTold(['+A', '+A', '+A'], ['+A']);
});

it('asks for a token again when the system had none', async () => {
  const phone = makePhone('granted');
  await phone.expectTold(['+A'], ['+A']);
  phone.failToRegister();
  await waitFor(async () => expect(await keyValue.get('notifications_token')).toBeNull());
  phone.returnWith('granted');
  await waitFor(async () => expect(await keyValue.get('notifications_token')).toBe('A'));
  await phone.expectTold(['+A'], ['+A']);
});

it('turns each kind off and on, and leaves the switch where its service fails', async () => {
  const phone = makePhone('granted');
  await phone.expectTold(['+A'], ['+A']);
  await act(() => phone.state().order.toggle());
  phone.stand.fault({ operation: 'DeviceLogin', kind: 'status' });
  await act(() => expect(phone.state().marketing.toggle()).rejects.toThrow('HTTP status 500'));
  expect([phone.state().order, phone.state().marketing]).toMatchObject([
    { on: false, loading: false },
    { on: true, loading: false },
  ]);
  phone.restart();
  expect(await phone.switches('granted')).toEqual([false, true]);
  await act(() => phone.state().order.toggle());
  await phone.expectTold(['+A', '-A', '+A'], ['+A', '-A']);
});

it('shows what the service has confirmed, even if the storage is full', async () => {
  const phone = makePhone('granted');
  await phone.expectTold(['+A'], ['+A']);
  const log = vi.spyOn(logger, 'error').mockReturnValue();
  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Full'));
  await act(() => phone.state().order.toggle());
  expect(phone.state().order.on).toBe(false);
  expect(log).toHaveBeenCalled();
});

it('goes on where the former app ended', async () => {
  const switches = vi.spyOn(tokenModule, 'getNotificationsStatuses').mockResolvedValue([false, true]);
  vi.spyOn(tokenModule, 'getNotificationsToken').mockResolvedValue('former');
  const phone = makePhone('denied');
  expect(await phone.switches('denied')).toEqual([true, false]);
  phone.returnWith('granted');
  await phone.expectTold(['+former', '-former', '+A'], []);
  switches.mockResolvedValue(null);
  phone.restart();
  expect(await phone.switches('granted')).toEqual([true, false]);
});

it('is silent about marketing on a phone without an attribution kit', async () => {
  const warn = vi.spyOn(logger, 'warn');
  const phone = makePhone('granted', { uid: '' });
  await phone.expectTold(['+A'], []);
  await act(() => phone.state().marketing.toggle());
  expect(phone.state().marketing.on).toBe(false);
  expect(warn).not.toHaveBeenCalled();
});
