import { act, waitFor } from '@testing-library/react';
import { type Atom, createStore, Provider } from 'jotai';
import { Profiler } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import { OrderProfileStatusIcon, selectOrderScreenInfo } from '@entities/order';
import * as newOrders from '@entities/order/newOrders';
import { OMC_MOCK_WITH_DISABLED_BOOST, orderInfoMock } from '@entities/order/orderSamples';
import { SCREENS } from '@libs/navigation';
import * as kit from '@libs/uikit-rn';
import { say } from '../../../../stand/chat/changeChat';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { openScreen } from '../../../../tests/openScreen';
import { OrderPrigsCard } from '../suggested/OrderPrigsCard';
import { useContextAtomValue, useOrderDataContext } from './context';
import { createOrderData, type OrderDataContextValue, type OrderRoute } from './orderData';
import { OrderDataContextWrapper } from './OrderDataContextWrapper';
import { setOrder } from './setOrder';
import { setProfile } from './setProfile';

type Options = { orderId?: string; routeName?: OrderRoute['routeName']; failing?: readonly string[] };

/** An order's screen that shows its specialists as rows. */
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
    // Without an order, we can't know which specialists are suitable.
    await waitFor(() => expect(isFetched()).toBe(!order));
    await act(async () => {
      await read((data) => data.order.refetch).refetch();
      await read((data) => data.repliesTotal.refetch).refetch();
    });
    await waitFor(() => expect(isFetched()).toBe(true));
    expect(errors()).toEqual([false, false]);
  },
);

it("keeps the order and its replies when they can't be fetched anew", async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { read, stand, isFetched } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  for (const operation of ['OrderById', 'MessengerChats'])
    stand.fault({ operation, kind: 'status', status: 500, times: 9 });
  await act(async () => {
    await read((data) => data.order.refetch).refetch();
    await read((data) => data.repliesTotal.refetch).refetch();
  });
  expect([read((data) => data.order.error), read((data) => data.repliesTotal.error)]).toEqual([null, null]);
  expect(isFetched()).toBe(true);
});

it('has everything of an order that was made without a questionnaire, which no listing goes with', async () => {
  const { read, stand, world, isFetched } = openOrder();
  world.orders[0]!.sessionId = '';
  await waitFor(() => expect(isFetched()).toBe(true));
  expect(read((data) => data.order.wizardSession).wizardSessionId).toBeFalsy();
  expect(stand.received.requests.map(({ operation }) => operation)).not.toContain('ListingProfiles');
});

it('does not call a new order hidden while it is being published', async () => {
  vi.spyOn(newOrders, 'isNewOrder').mockReturnValue(true);
  const { read, world, isFetched } = openOrder();
  Object.assign(world.orders[0]!, { isPublished: false, wasPublished: false });
  await waitFor(() => expect(isFetched()).toBe(true));
  const status = () => read((data) => data.order.simpleStatus).simpleStatus;
  expect(status()).toBe('orderAtWork');
  for (const isPublished of [true, false]) {
    await act(async () => void changeOrder(world, { id: '812', isPublished }));
    await waitFor(() => expect(read((data) => data.order.inBoInfo)?.isInBo).toBe(isPublished));
  }
  expect(status()).toBe('orderHidden');
});

it('waits for suitable specialists only so long', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { read, stand, isFetched } = openOrder();
  stand.fault({ operation: 'ListingProfiles', kind: 'hang' });
  await waitFor(() => expect(read((data) => data.order.isFetched)).toBe(true));
  await waitFor(() => expect(read((data) => data.repliesTotal.isFetched)).toBe(true));
  await act(() => vi.advanceTimersByTimeAsync(9000));
  expect(isFetched()).toBe(false);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(isFetched()).toBe(true);
});

it('tells that there is no such order', async () => {
  const { read } = openOrder({ orderId: '999' });
  await waitFor(() => expect(read((data) => data.order.isFetched)).toBe(true));
  expect(read((data) => data.order.error)).toBeTruthy();
});

it.each([5, 200])('draws only the row of the specialist whom an event is about, of %d', async (count) => {
  vi.spyOn(kit, 'LoadingDots').mockReturnValue(<></>); // they render on their own, again and again
  const { world, rendered, isFetched, read } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  const { invitations } = world.orders[0]!;
  const sentTo = world.specialists.slice(-count).map(({ id }) => ({ ...invitations[0]!, profileId: id }));
  await act(async () => void changeOrder(world, { id: '812', invitations: sentTo }));
  await waitFor(() => expect(read((data) => data.lists.allPrigs)).toHaveLength(count));

  // The server sends such a change in several messages.
  for (let drawn = -1; drawn !== rendered.length;) {
    drawn = rendered.length;
    await act(() => wait(100));
  }

  const [viewer, writer, author, somebody] = sentTo.map(({ profileId }) => profileId) as [
    string,
    string,
    string,
    string,
  ];
  const push = (event: keyof typeof payloads) => (orderId: string, extUserId: string) =>
    world.events.emit('push', event, { ...payloads[event](orderId), extUserId, userType: 'PROFILE' });
  const payloads = {
    MSG_VIEWING_ORDER: (orderId: string) => ({ orderId: Number(orderId) }),
    MSG_IS_WRITING_TO_ZAYAVKA: (orderId: string) => ({ orderId: Number(orderId), isWriting: true }),
  };
  const sayIn = (orderId: string, profileId: string) =>
    say(
      world,
      world.orders.find(({ id }) => id === orderId)!,
      profileId,
      { text: 'Могу завтра' },
    );
  /** Changes another order first: if that rendered anything, it would have happened by then. */
  const draws = async (happens: (orderId: string, profileId: string) => unknown, profileId: string) => {
    rendered.length = 0;
    await act(async () => {
      happens('640', somebody);
      happens('812', profileId);
    });
    await waitFor(() => expect(rendered).toEqual([profileId]));
  };
  await draws(push('MSG_VIEWING_ORDER'), viewer);
  await draws(push('MSG_IS_WRITING_TO_ZAYAVKA'), writer);
  await draws(sayIn, author);
  expect(read((data) => data.lists.viewingWithProfile)).toEqual([viewer]);
  expect(read((data) => data.lists.writingWithProfile)).toEqual([writer]);
  expect(read((data) => data.lists.replies)).toContain(author);
});

it('knows for good who has replied, whatever older record of the order comes after that', async () => {
  const { world, isFetched, read } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  const order = world.orders.find(({ id }) => id === '812')!;
  const { profileId } = order.invitations.find((each) => !order.repliedIds.includes(each.profileId))!;
  const status = () => read(({ profiles }) => profiles.orderStatus.get(profileId)!).default.statusInfo.type;
  await act(async () => void say(world, order, profileId, { text: 'Могу завтра' }));
  await waitFor(() => expect(status()).toBe('sentZayavka'));
  await act(async () => void changeOrder(world, { id: order.id, isPublished: !order.isPublished }));
  await waitFor(() => expect(read((data) => data.order.inBoInfo)?.isInBo).toBe(order.isPublished));
  expect(status()).toBe('sentZayavka');
});

it('asks again for an unknown specialist who goes on writing after a request that failed', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { world, stand, isFetched, read } = openOrder();
  await waitFor(() => expect(isFetched()).toBe(true));
  const known = new Set([...read(({ lists }) => lists.allPrigs), ...read(({ lists }) => lists.listing)]);
  const { id: extUserId } = world.specialists.find(({ id }) => !known.has(id))!;
  const requests = () => stand.received.requests.filter(({ operation }) => operation === 'WritingProfiles');
  const write = () =>
    act(async () => {
      const event = { orderId: 812, extUserId, userType: 'PROFILE', isWriting: true };
      world.events.emit('push', 'MSG_IS_WRITING_TO_ZAYAVKA', event);
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  stand.fault({ operation: 'WritingProfiles', kind: 'status', status: 500 });
  await write();
  expect(requests()).toHaveLength(1);
  await write();
  await waitFor(() => expect(read(({ lists }) => lists.writingWithProfile)).toEqual([extUserId]));
  expect(requests()).toHaveLength(2);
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

it('speaks of a woman as one, also if her chat has come before the order', () => {
  const store = createStore();
  const route = { routeName: SCREENS.ORDER.DETAIL, routeKey: '', routeParams: { orderId: '812' } } as const;
  const target = { ...createOrderData(route, store), store, profileId: '1002' };
  setProfile({ ...target, data: { shortName: 'Марина К.' }, source: 'chat' });
  setProfile({ ...target, data: { gender: 'FEMALE', orderRelated: { hasZayavkaForOrder: true } } });
  const status = store.get(target.profiles.orderStatus.get('1002')!);
  expect(status.default.text).toBe('Прислала вам предложение');
});
