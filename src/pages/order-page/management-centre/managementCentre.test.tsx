import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { keyValue } from '@platform/storage';
import * as vectorAnimation from '@platform/vector-animation';
import { actOnOrder } from '../../../../stand/order/actOnOrder';
import type { Order } from '../../../../stand/order/orders';
import { openScreen } from '../../../../tests/openScreen';
import { PhoneFrame } from '../../../../tests/PhoneFrame';
import { tellSizesOnce } from '../../../../tests/sizes';
import { OrderScreen } from '../OrderScreen';
import { useSmallCardAnimation } from './small-card/useSmallCardAnimation';
import { useStatusChange } from './status-icon/useStatusChange';
import { useChoreography } from './useChoreography';

const { CANCEL_POLL, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;

beforeEach(async () => {
  await keyValue.clear();
  vi.spyOn(logger, 'error').mockReturnValue();
  vi.spyOn(vectorAnimation, 'VectorAnimation').mockReturnValue(<></>); // the animation player needs a canvas
});

async function openCentre(changes: Partial<Order> = {}) {
  tellSizesOnce();
  const events = vi.spyOn(analytics, 'registerEvent').mock.calls;
  const opened = openScreen(OrderScreen, {
    name: DETAIL_NO_SHARED_ELEMENT,
    params: { orderId: '812' },
    others: (Stack) => <Stack.Screen name={CANCEL_POLL} getComponent={() => () => null} />,
  });
  actOnOrder(opened.world, { id: '812', ...changes });
  const pill = await screen.findByTestId('OrderManagementCenterSmallCardContent');
  const press = async (action: string) => {
    fireEvent.click(pill);
    fireEvent.click(await screen.findByRole('button', { name: action }));
  };
  return {
    ...opened,
    pill,
    press,
    order: () => opened.world.orders.find(({ id }) => id === '812')!,
    events: () =>
      events.map(([name]) => name).filter((name) => /management_center|boost|turned|cancel/.test(name)),
  };
}

it.each<[string, Partial<Order>, Partial<Order>, string]>([
  ['Выделить мой заказ', {}, { boostedAt: expect.any(Number) as number }, 'order_boost_clicked'],
  ['Скрыть заказ', {}, { isPublished: false }, 'order_visible_in_bo_turned_off'],
  [
    'Опубликовать заказ снова',
    { isPublished: false },
    { isPublished: true },
    'order_visible_in_bo_turned_on',
  ],
])('"%s" closes the card, and is done then', async (action, before, after, event) => {
  const { press, order, events } = await openCentre(before);
  await press(action);
  await waitFor(() => expect(order()).toMatchObject(after));
  expect(events()).toEqual(['order_management_center_clicked', 'order_management_center_closed', event]);
  await waitFor(() => expect(screen.queryByRole('button', { name: action })).toBeNull());
});

it('closes the card by a tap beside it, and by the key that has opened it', async () => {
  const { pill, events } = await openCentre();
  const hide = { name: 'Скрыть заказ' };
  const closings = [() => screen.getByRole('button', { name: 'Закрыть' }), () => pill];
  for (const closing of closings) {
    fireEvent.click(pill);
    await screen.findByRole('button', hide);
    expect(screen.getByRole('dialog').contains(document.activeElement)).toBe(true);
    await act(() => wait(400)); // a second tap can't interrupt the opening
    fireEvent.click(closing());
    await waitFor(() => expect(screen.queryByRole('button', hide)).toBeNull());
  }
  const once = ['order_management_center_clicked', 'order_management_center_closed'];
  expect(events()).toEqual([...once, ...once]);
});

it('asks why an order is to be cancelled, and fetches it anew', async () => {
  const { pill, navigation, stand } = await openCentre();
  const fetched = () => stand.received.requests.filter(({ operation }) => operation === 'OrderById').length;
  const before = fetched();
  fireEvent.click(pill);
  const label = await screen.findByText('Отменить\nзаказ', { normalizer: (text) => text });
  fireEvent.click(label);
  await waitFor(() => expect(fetched()).toBeGreaterThan(before));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: CANCEL_POLL,
      params: { orderId: '812', fromSection: 'order_management' },
    }),
  );
});

it('says that a boost was refused, and offers it again', async () => {
  const { stand, press, order } = await openCentre();
  stand.fault({ operation: 'ActualizeOrder', kind: 'status', status: 500 });
  await press('Выделить мой заказ');
  await screen.findByText('Ошибка буста заказа');
  expect(order().boostedAt).toBeNull();
  await act(() => wait(400));
  await press('Выделить мой заказ');
  await waitFor(() => expect(order().boostedAt).not.toBeNull());
});

it('says that a boost was refused because of one on another phone, and counts down to the next', async () => {
  const { pill, press, order } = await openCentre();
  Object.assign(order(), { boostedAt: Date.now(), boostTime: 62_000 });
  await press('Выделить мой заказ');
  await screen.findByText('Ошибка буста заказа');
  fireEvent.click(pill);
  await screen.findByRole('button', { name: 'Выделить заказ через 0:02' });
  await screen.findByRole('button', { name: 'Выделить заказ через 0:01' });
});

it('offers no second boost during the first, and then says when it is possible again', async () => {
  const { stand, pill, press, order } = await openCentre();
  stand.fault({ operation: 'ActualizeOrder', kind: 'slow', ms: 2000 });
  await press('Выделить мой заказ');
  await act(() => wait(900));
  fireEvent.click(pill);
  const boost = await screen.findByRole('button', { name: 'Выделить заказ' });
  expect([boost.getAttribute('aria-disabled'), order().boostedAt]).toEqual(['true', null]);
  fireEvent.click(boost);
  await screen.findByRole('button', { name: 'Выделить заказ через 1:30' });
  expect(stand.received.requests.filter(({ operation }) => operation === 'ActualizeOrder')).toHaveLength(1);
});

it('shows the pill in the centre at first, even if the list was scrolled before', () => {
  const { result } = renderHook(useSmallCardAnimation);
  act(() => result.current.changePosition(false));
  act(() => result.current.moveToCenterPosition());
  expect([result.current.isInCenter(), result.current.shouldBeInCenter.get()]).toEqual([true, true]);
});

it('opens the card to its full height even if the window changes its width meanwhile', async () => {
  const { result } = renderHook(
    () => useChoreography({ smallCardHandlers: useSmallCardAnimation(), track: () => {} }),
    { wrapper: PhoneFrame },
  );
  act(() => result.current.onPillPress());
  await act(() => wait(100));
  const width = vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(844);
  const turnPhone = () => act(() => void window.dispatchEvent(new Event('resize')));
  turnPhone();
  onTestFinished(() => {
    width.mockRestore();
    turnPhone();
  });
  const { height, minHeight } = result.current.bottomSheetAnimation;
  await waitFor(() => expect(height.get()).toBeGreaterThan(minHeight));
});

type Status = Parameters<typeof useStatusChange>[0];
const status: Status = { iconType: 'EYE_OPEN', isRunning: false };
const boosting: Status = { ...status, isRunning: true };

it.each<[string, Status, Status, boolean]>([
  ['the first icon', { ...status, iconType: '' }, status, false],
  ['another icon', status, { ...status, iconType: 'LIGHTNING' }, true],
  ['a boost that begins', status, boosting, true],
  ['a boost that has ended', boosting, status, true],
])('knows a change of the status: %s', (_what, before, after, isStatusChanged) => {
  const { result, rerender } = renderHook(useStatusChange, { initialProps: before });
  expect(result.current.isStatusChanged).toBe(false);
  rerender(after);
  expect(result.current.isStatusChanged).toBe(isStatusChanged);
});
