import { act, waitFor } from '@testing-library/react';
import { type Atom, createStore, Provider } from 'jotai';
import { Profiler } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { OrderProfileStatusIcon, selectOrderScreenInfo } from '@entities/order';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../tests/openScreen';
import { OMC_MOCK_WITH_DISABLED_BOOST, orderInfoMock } from '../order/orderSamples';
import { createOrderData } from './orderData';
import { setOrder } from './setOrder';
import {
  type OrderDataContextValue,
  OrderDataContextWrapper,
  OrderPrigsCard,
  type OrderRoute,
  useContextAtomValue,
  useOrderDataContext,
} from '.';

type Options = { orderId?: string; routeName?: OrderRoute['routeName']; failing?: readonly string[] };

/** An order's screen that shows its specialists in rows. */
function openOrder({
  orderId = '812',
  routeName = SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT,
  failing = [],
}: Options = {}) {
  const store = createStore();
  const rendered: string[] = [];
  let data: OrderDataContextValue;
  function Rows() {
    data = useOrderDataContext();
    return useContextAtomValue(({ lists }) => lists.allPrigs).map((profileId) => (
      <Profiler key={profileId} id={profileId} onRender={(id) => rendered.push(id)}>
        <OrderPrigsCard profileId={profileId} IconComponent={OrderProfileStatusIcon} />
      </Profiler>
    ));
  }
  const Screen = () => (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={routeName} routeKey="key" routeParams={{ orderId }}>
        <Rows />
      </OrderDataContextWrapper>
    </Provider>
  );
  const opened = openScreen(Screen, {
    faults: failing.map((operation) => ({ operation, kind: 'status', status: 500 })),
  });
  const read = <Value,>(pick: (data: OrderDataContextValue) => Atom<Value>) => store.get(pick(data));
  return { ...opened, rendered, read, isFetched: () => read(({ page }) => page.isEverythingFetched) };
}

it('knows the order, its specialists and its replies once everything is fetched', async () => {
  const { read, world, isFetched } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  const order = world.orders.find(({ id }) => id === '812')!;
  expect(read((data) => data.order.title)).toBe(order.title);
  expect(read((data) => data.lists.allPrigs)).toEqual(order.invitations.map(({ profileId }) => profileId));
  expect(read((data) => data.lists.replies).length).toBeGreaterThan(0);
  expect(read((data) => data.lists.listing).length).toBeGreaterThan(0);
});

it.each([
  { failing: ['OrderById'], order: true, replies: false },
  { failing: ['MessengerChats'], order: false, replies: true },
  { failing: ['ListingProfiles'], order: false, replies: false },
  { failing: ['OrderById', 'MessengerChats', 'ListingProfiles'], order: true, replies: true },
])(
  'tells of the failure of $failing, and is complete after a new try',
  async ({ failing, order, replies }) => {
    vi.spyOn(logger, 'error').mockReturnValue();
    const { read, isFetched } = openOrder({ failing });
    const errors = () =>
      [read((data) => data.order.error), read((data) => data.repliesTotal.error)].map(Boolean);
    await waitFor(() => expect(errors()).toEqual([order, replies]));
    await waitFor(() =>
      expect([read((data) => data.order.isFetched), read((data) => data.repliesTotal.isFetched)]).toEqual([
        true,
        true,
      ]),
    );
    // Without an order there is no telling which specialists suit it.
    await waitFor(() => expect(isFetched()).toBe(!order));
    await act(async () => {
      await read((data) => data.order.refetch).refetch();
      await read((data) => data.repliesTotal.refetch).refetch();
    });
    await waitFor(() => expect(isFetched()).toBe(true));
    expect(errors()).toEqual([false, false]);
  },
);

it('draws only the specialists whom an event is about', async () => {
  const { world, rendered, isFetched, read } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  const [first, second] = read((data) => data.lists.allPrigs);
  const view = (orderId: string, extUserId: string) =>
    act(
      async () =>
        void world.events.emit('push', 'MSG_VIEWING_ORDER', { orderId, extUserId, userType: 'PROFILE' }),
    );
  const write = (orderId: number, extUserId: string) =>
    act(
      async () =>
        void world.events.emit('push', 'MSG_IS_WRITING_TO_ZAYAVKA', {
          orderId,
          extUserId,
          userType: 'PROFILE',
          isWriting: true,
        }),
    );
  rendered.length = 0;
  await view('640', first!);
  await write(640, second!);
  expect(rendered).toEqual([]);
  await view('812', first!);
  await write(812, second!);
  expect(read((data) => data.lists.viewingWithProfile)).toEqual([first]);
  expect(read((data) => data.lists.writingWithProfile)).toEqual([second]);
  expect(new Set(rendered).size).toBeLessThanOrEqual(2);
});

it('counts the wait for a boost from when the server has told of it, whatever else changes', () => {
  const store = createStore();
  const route = { routeName: SCREENS.ORDER.DETAIL, routeKey: 'key', routeParams: { orderId: '812' } };
  const data = createOrderData(route, store);
  const orderManagementCenter = OMC_MOCK_WITH_DISABLED_BOOST;
  const [sample] = orderInfoMock.orders;
  for (const status of ['10', '15']) {
    const raw = { ...sample, status, orderManagementCenter, managementCenterTime: 1000 };
    const info = selectOrderScreenInfo({ orders: [raw] })!;
    setOrder({ ...data, store, data: { ...raw, ...info } });
  }
  expect(store.get(data.order.status)?.status).toBe('15');
  expect(store.get(data.order.expectedBoostTime)).toBe(1000 + 3600 * 1000);
});
