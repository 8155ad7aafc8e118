import { expect, it, vi } from 'vitest';
import type { AuthWidgetEventHandler } from '../state/widgetEvents';
import { getClickhouseSubscribers } from './subscribers';

it('tells analytics why a sign-in failed, and no phone number', async () => {
  const registerEvent = vi.fn<(name: string, payload: object) => void>();
  const subscribers = getClickhouseSubscribers({ registerEvent });
  const chosen = subscribers.strategyChosen as AuthWidgetEventHandler<'strategyChosen'>;
  const failed = subscribers.errorReceived as AuthWidgetEventHandler<'errorReceived'>;
  await chosen({ auth_type: 'phone', phone: '79012345678' });
  await failed({ message: 'Неверный код', extra: { code: 'BAD_PINCODE' } });
  expect(registerEvent.mock.calls).toEqual([
    ['auth_widget_type_chosen', { auth_type: 'phone' }],
    [
      'auth_widget_error_received',
      expect.objectContaining({ error_message: 'Неверный код', error_type: 'BAD_PINCODE' }),
    ],
  ]);
  expect(subscribers.phoneChanged).toEqual([]);
});
