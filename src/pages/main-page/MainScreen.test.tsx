import { act, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { useChangeOrderBoStatus } from '@entities/order';
import * as newOrders from '@entities/order/newOrders';
import { SCREENS } from '@libs/navigation';
import { notifications } from '@platform/notifications';
import { changeOrder } from '../../../stand/order/changeOrder';
import { openScreen } from '../../../tests/openScreen';
import { MainScreen } from './MainScreen';

const { MAIN_SCREEN, PERMISSION_FROM_ZOZ, TOLM_SCREEN } = SCREENS.ROOT;

it('asks for notifications once the customer is there, not over what they have opened meanwhile', async () => {
  const getPermission = vi.spyOn(notifications, 'getPermission').mockImplementation(async () => {
    await wait(100);
    return 'denied';
  });
  const { navigation, openNames } = openScreen(MainScreen, {
    name: MAIN_SCREEN,
    others: (Stack) =>
      [PERMISSION_FROM_ZOZ, TOLM_SCREEN].map((name) => (
        <Stack.Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  await waitFor(() => expect(getPermission).toHaveBeenCalled());
  act(() => navigation.navigate(TOLM_SCREEN));
  await act(() => wait(200));
  expect(openNames()).toEqual([MAIN_SCREEN, TOLM_SCREEN]);
  act(() => navigation.goBack());
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, PERMISSION_FROM_ZOZ]));
  act(() => navigation.goBack()); // without an answer
  await act(() => wait(200));
  expect(openNames()).toEqual([MAIN_SCREEN]);
});

it('waits for replies to an order that was not yet published when the customer came back', async () => {
  vi.spyOn(newOrders, 'isNewOrder').mockReturnValue(true);
  const { stand, world } = openScreen(MainScreen, { name: MAIN_SCREEN });
  Object.assign(world.orders[0]!, { isPublished: false, wasPublished: false });
  await screen.findByRole('link', { name: /^Ждём предложений/ });
  await expect.poll(() => stand.received.subscriptions).toHaveLength(1);
  await act(async () => void changeOrder(world, { id: '812', isPublished: true }));
  await screen.findByRole('link', { name: /^Специалисты отвечают/ });
});

it('shows that an order was hidden after the customer had returned', async () => {
  let hide = () => {};
  function OrderScreen() {
    const { mutate } = useChangeOrderBoStatus();
    hide = () => mutate({ orderId: '812', isPublished: false });
    return null;
  }
  const { navigation, stand } = openScreen(MainScreen, {
    name: MAIN_SCREEN,
    others: (Stack) => <Stack.Screen name={SCREENS.ORDER.DETAIL} getComponent={() => OrderScreen} />,
  });
  await screen.findByRole('link', { name: /^Специалисты отвечают/ });
  act(() => navigation.navigate(SCREENS.ORDER.DETAIL, { orderId: '812' }));
  stand.fault({ operation: 'ChangeOrderBoStatus', kind: 'slow', ms: 800 });
  act(hide);
  act(() => navigation.goBack());
  await screen.findByRole('link', { name: /^Заказ скрыт/ }, { timeout: 3000 });
});
