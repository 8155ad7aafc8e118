import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import * as newOrders from '@entities/order/newOrders';
import { SCREENS } from '@libs/navigation';
import * as vectorAnimation from '@platform/vector-animation';
import { changeOrder } from '../../../stand/order/changeOrder';
import { openScreen } from '../../../tests/openScreen';
import { OrderScreen, type OrderScreenParams } from './OrderScreen';

const { BAN_PROFILE, DETAIL, DETAIL_NEW, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;

beforeEach(() => {
  vi.spyOn(logger, 'error').mockReturnValue();
});

type Opening = {
  name?: typeof DETAIL | typeof DETAIL_NEW | typeof DETAIL_NO_SHARED_ELEMENT;
  params?: Partial<OrderScreenParams>;
  failing?: readonly string[];
};
const openOrder = ({ name = DETAIL_NO_SHARED_ELEMENT, params, failing = [] }: Opening = {}) =>
  openScreen(OrderScreen, {
    name,
    params: { orderId: '812', ...params },
    faults: failing.map((operation) => ({ operation, kind: 'status', status: 500 })),
    others: (Stack) => (
      <>
        <Stack.Screen name={BAN_PROFILE} getComponent={() => () => null} />
        {name === DETAIL && <Stack.Screen name={DETAIL_NO_SHARED_ELEMENT} getComponent={() => OrderScreen} />}
      </>
    ),
  });
/** Titles use non-breaking spaces after short words. */
const spoken = (text: string | null) => text?.replaceAll('\u00A0', ' ');
const reply = () => screen.findByText('Сергей Павлович');
const suitable = () => screen.queryByText('Подходящие специалисты');

it.each([DETAIL, DETAIL_NO_SHARED_ELEMENT])('shows its replies, opened as %s', async (name) => {
  openOrder({ name });
  await reply();
  expect(suitable()).toBeTruthy();
});

it.each([
  { failing: ['OrderById'] },
  { failing: ['MessengerChats'] },
  { failing: ['OrderById', 'MessengerChats', 'ListingProfiles', 'MessengerUnreadMessagesCount'] },
])('is there after a new try when $failing failed', async ({ failing }) => {
  openOrder({ failing });
  fireEvent.click(await screen.findByRole('button', { name: /Попробовать/ }));
  await reply();
  await screen.findAllByLabelText(/^1 нов/);
});

it('is there after a new try when the server did not know it at first', async () => {
  const { world } = openOrder();
  const orders = world.orders.splice(0);
  const button = await screen.findByRole('button', { name: /Попробовать/ });
  world.orders.push(...orders);
  fireEvent.click(button);
  await reply();
});

it.each([true, false])(
  'asks once for each new try while the server fails (it knows the order: %s)',
  async (isKnown) => {
    const { stand, world } = openOrder({ failing: isKnown ? ['OrderById'] : [] });
    if (!isKnown) world.orders.splice(0);
    const button = () => screen.findByRole('button', { name: /Попробовать/ });
    await button();
    stand.fault({ operation: 'OrderById', kind: 'status', status: 500, times: 20 });
    const requests = () =>
      stand.received.requests.filter(({ operation }) => operation === 'OrderById').length;
    for (const count of [2, 3]) {
      fireEvent.click(await button());
      await act(() => wait(500));
      await button();
      expect(requests()).toBe(count);
    }
  },
);

it('calls a new order hidden only once it has been published', async () => {
  vi.spyOn(vectorAnimation, 'VectorAnimation').mockReturnValue(<></>); // the animation player needs a canvas
  vi.spyOn(newOrders, 'isNewOrder').mockReturnValue(true);
  const { world } = openOrder();
  Object.assign(world.orders[0]!, { isPublished: false, wasPublished: false });
  await reply();
  await screen.findAllByText('Ждём предложений');
  await act(() => wait(600)); // the management centre comes later
  expect(screen.queryAllByText('Заказ скрыт')).toEqual([]);
  for (const isPublished of [true, false])
    await act(async () => void changeOrder(world, { id: '812', isPublished }));
  expect(await screen.findAllByText('Заказ скрыт')).not.toEqual([]);
});

it('shows its replies alone when nobody is found', async () => {
  openOrder({ failing: ['ListingProfiles'] });
  await reply();
  expect(suitable()).toBeNull();
});

it('keeps two orders apart that are open above each other', async () => {
  const { navigation, world } = openOrder({ name: DETAIL });
  await reply();
  const { id, title } = world.orders.find((order) => order.id !== '812')!;
  act(() => navigation.navigate(DETAIL_NO_SHARED_ELEMENT, { orderId: id }));
  const titles = () =>
    screen.getAllByRole('heading', { hidden: true }).map(({ textContent }) => spoken(textContent));
  await waitFor(() => expect(titles()).toContain(title));
  act(() => navigation.goBack());
  await reply();
  expect(titles()).not.toContain(title);
});

it('warns once of the specialist whom its link names', async () => {
  const { openNames, navigation } = openOrder({ params: { bannedSpecId: '1001' } });
  await waitFor(() => expect(openNames()).toEqual([DETAIL_NO_SHARED_ELEMENT, BAN_PROFILE]));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    orderId: '812',
    profile: { id: '1001' },
    fromSection: 'deeplink',
  });
});
