import { getEventListeners } from 'node:events';
import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { withStand } from '../../../tests/withStand';
import { subscription } from '../gql/operations';
import { useRtp } from './useRtp';
import { useSubscription } from './useSubscription';

const subscribeOrderStatus = subscription<{ orders: { status: string }[] }, { orderId: string }>(
  'OrderStatus',
  `subscription OrderStatus($orderId: ID!) {
    orders(orderId: $orderId, events: [MSG_ORDER_STATUS_CHANGED], sendInitialState: true) { status }
  }`,
  'digest',
);

it('hears the server while it is enabled', async () => {
  const { stand, world, wrapper } = withStand();
  const heard: unknown[] = [];
  const { rerender } = renderHook(
    ({ enabled }) => {
      useSubscription(
        subscribeOrderStatus,
        { orderId: '812' },
        {
          enabled,
          onNext: ({ data }) => heard.push(data.orders[0]?.status),
          onError: (error) => heard.push(error),
          onReconnect: () => heard.push('again'),
        },
      );
      useRtp('MSG_USER_STATUS_CHANGED', ({ status }) => heard.push(status), { enabled });
    },
    { wrapper, initialProps: { enabled: false } },
  );
  const hears = async (...messages: unknown[]) => {
    await expect.poll(() => heard).toEqual(messages);
    heard.length = 0;
  };
  const isOnline = () => stand.push('MSG_USER_STATUS_CHANGED', { extUserId: '1', status: 'ONLINE' });
  isOnline();
  stand.fault({ subscription: 'OrderStatus', kind: 'graphqlError', message: 'No' });
  rerender({ enabled: true });
  await hears([{ message: 'Error: No' }], 'again', '10'); // an operation fails with a list
  stand.cut();
  await hears('again', '10');
  isOnline();
  await hears('ONLINE');

  rerender({ enabled: false });
  isOnline();
  await expect.poll(() => getEventListeners(world.events, 'orderChanged')).toEqual([]);
  expect(heard).toEqual([]);
});
