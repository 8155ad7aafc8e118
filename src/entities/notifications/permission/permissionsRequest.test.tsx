import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { monitoring } from '@platform/monitoring';
import { notifications } from '@platform/notifications';
import { tracking } from '@platform/tracking';
import { PushNotificationsProvider } from '..';
import { withStand } from '../../../../tests/withStand';
import { useRequestPermissions } from './useRequestPermissions';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** An iPhone that will ask about tracking once the question about notifications has been answered. */
function press(permission: 'granted' | 'blocked') {
  vi.spyOn(notifications, 'getPermission').mockResolvedValue(permission);
  vi.spyOn(tracking, 'isAvailable').mockReturnValue(true);
  vi.spyOn(tracking, 'getPermission').mockResolvedValue('denied');
  const askPermission = vi.spyOn(tracking, 'askPermission').mockResolvedValue('granted');
  const event = vi.spyOn(monitoring, 'event');
  const listeners: ((state: AppStateStatus) => void)[] = [];
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove() {} };
  });
  const { wrapper: Wrapper } = withStand();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Wrapper>
      <PushNotificationsProvider>{children}</PushNotificationsProvider>
    </Wrapper>
  );
  const onSuccess = vi.fn();
  const { result } = renderHook(() => useRequestPermissions({ onSuccess }), { wrapper });
  act(() => void result.current.requestPermissions());
  return {
    askPermission,
    onSuccess,
    events: () => event.mock.calls.map(([name]) => name),
    turn: (state: AppStateStatus) => act(async () => listeners.forEach((tell) => tell(state))),
    pass: (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms)),
  };
}

it('asks about tracking once the app is active again, however long that takes', async () => {
  const { turn, pass, askPermission, onSuccess, events } = press('granted');
  await pass(100);
  await turn('inactive');
  await pass(60_000);
  expect([askPermission.mock.calls.length, onSuccess.mock.calls.length]).toEqual([0, 0]);
  await turn('active');
  expect(onSuccess).toHaveBeenCalledOnce();
  expect(events()).toEqual([
    'push_permission_requested',
    'push_permission_success',
    'idfa_tracking_preliminary_agreed',
    'idfa_tracking_success',
  ]);
});

it('does not wait for ever where nothing lies over the app', async () => {
  const { pass, askPermission, onSuccess, events } = press('blocked');
  await pass(0);
  await pass(1999);
  expect(onSuccess).not.toHaveBeenCalled();
  await pass(1);
  expect([onSuccess.mock.calls.length, askPermission.mock.calls.length]).toEqual([1, 0]);
  expect(events()).toEqual(['push_permission_requested', 'push_permission_refused']);
});

it('lets the customer go on when the system fails', async () => {
  const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
  const { turn, pass, askPermission, onSuccess } = press('granted');
  askPermission.mockRejectedValue(new Error('No dialog'));
  await pass(1);
  await turn('active');
  expect([onSuccess.mock.calls.length, error.mock.calls.length]).toEqual([1, 1]);
});
