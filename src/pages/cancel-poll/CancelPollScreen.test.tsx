import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import { useLogout } from '@entities/client';
import { SCREENS, useNavigationCommonContext } from '@libs/navigation';
import { actOnOrder, publishOrder } from '../../../stand/order/actOnOrder';
import { openScreen } from '../../../tests/openScreen';
import { untilScreenSettles } from '../../../tests/taps';
import { holdAnswers } from '../../../tests/withStand';
import { useMainScreenQuery } from '../main-page/mainBlocksQuery';
import { CancelPollScreen } from './CancelPollScreen';

const { CANCEL_POLL } = SCREENS.ORDER;
const { MAIN_SCREEN } = SCREENS.ROOT;
const SETTINGS = SCREENS.USER_SETTINGS.STACK;

function openPoll(orderId = '812') {
  let tellState: (state: AppStateStatus) => void = () => {};
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellState = listener;
    return { remove() {} };
  });
  const events = vi.spyOn(analytics, 'registerEvent').mock.calls;
  let signOut = async () => {};
  let beginNavigation = () => {};
  function Main() {
    useMainScreenQuery();
    const logout = useLogout(() => {});
    const { isNavigatingRef } = useNavigationCommonContext();
    useEffect(() => {
      signOut = logout;
      beginNavigation = () => (isNavigatingRef.current = true);
    }, [logout, isNavigatingRef]);
    return null;
  }
  const opened = openScreen(Main, {
    name: MAIN_SCREEN,
    others: (Stack) => (
      <>
        <Stack.Screen name={CANCEL_POLL} component={CancelPollScreen} />
        <Stack.Screen name={SETTINGS} getComponent={() => Main} />
      </>
    ),
  });
  const open = (id: string) =>
    act(() => opened.navigation.navigate(CANCEL_POLL, { orderId: id, fromSection: 'order' }));
  open(orderId);
  return {
    ...opened,
    open,
    goAway: () => act(() => tellState('background')),
    signOut: () => act(() => signOut()),
    beginNavigation: () => beginNavigation(),
    status: (id = orderId) => opened.world.orders.find((order) => order.id === id)!.status,
    /** How often the main screen's cards were requested. */
    cardRequests: () =>
      opened.stand.received.requests.filter(({ operation }) => operation === 'MainBlocks').length,
    sent: () =>
      opened.stand.received.requests.flatMap(({ operation, variables }) =>
        operation === 'VoverOOrderCancelByWizard' ? [variables] : [],
      ),
    events: () => events.filter(([name]) => name.startsWith('order_cancel')),
    route: () => opened.navigation.getCurrentRoute()?.name,
  };
}
const isDisabled = (row: HTMLElement) => row.closest('[aria-disabled="true"]') !== null;
async function findReady(text: string | RegExp) {
  const row = await screen.findByText(text);
  await waitFor(() => expect(isDisabled(row)).toBe(false));
  return row;
}
const press = async (text: string | RegExp) => fireEvent.click(await findReady(text));
const inToast = (text: string) => screen.findByText(text, undefined, { timeout: 20_000 });

it('sends a reason at once, and lets the customer try again when it is refused', async () => {
  const { world, sent, events, status, route, cardRequests } = openPoll();
  actOnOrder(world, { id: '812', keepsOpen: true });
  // A second tap on "Отменить заказ" would cancel the order.
  expect(isDisabled(await screen.findByText('Изменились планы'))).toBe(true);
  await press('Изменились планы');
  fireEvent.click(screen.getByText('Хотелось просто посмотреть цены')); // while the first is still being sent
  await inToast('Что-то пошло не так');
  expect([route(), sent()]).toEqual([CANCEL_POLL, [{ orderId: '812', action: 'CIRCUMSTANCES_CHANGED' }]]);

  actOnOrder(world, { id: '812', keepsOpen: false });
  await press('Нет подходящих предложений');
  await inToast('Будем рады помочь в другой раз');
  expect([status(), route()]).toEqual([90, MAIN_SCREEN]);
  expect(sent().at(-1)).toEqual({ orderId: '812', action: 'HAS_NO_RESPONSES' });
  await waitFor(() => expect(cardRequests()).toBe(2));
  const about = { order_id: '812', order_has_nazn: 0, prep_id: undefined, from_section: 'order_menu' };
  expect(events()).toEqual([
    ...['Изменились планы', 'Хотелось просто посмотреть цены', 'Нет подходящих предложений'].map(
      (cancel_reason) => ['order_cancel_reason_set', { ...about, cancel_reason }],
    ),
    ['order_cancelled', about],
  ]);
});

it('leaves open what the customer looks at when a cancel is confirmed', async () => {
  const { navigation, stand, status, openNames } = openPoll();
  stand.fault({ operation: 'VoverOOrderCancelByWizard', kind: 'slow', ms: 300 });
  await press('Изменились планы');
  act(() => navigation.navigate(SETTINGS)); // opened by a link
  await waitFor(() => expect(status()).toBe(90));
  await act(() => wait(300));
  expect(openNames()).toEqual([MAIN_SCREEN, SETTINGS]);
});

it('takes an answer that comes while the poll is still opening', async () => {
  const { beginNavigation, route } = openPoll();
  await screen.findByText('Другая причина');
  beginNavigation();
  await press('Другая причина');
  await waitFor(() => expect(route()).toBe(MAIN_SCREEN));
  await inToast('Заказ отменен');
  await press('Вернуть заказ');
});

it('cancels the first of two orders when the second one is taken back', async () => {
  const { open, world, sent, status, route } = openPoll();
  const { id } = publishOrder(world, { title: 'Собрать шкаф', serviceId: '22300' });
  await press('Другая причина');
  await waitFor(() => expect(route()).toBe(MAIN_SCREEN));
  await inToast('Заказ отменен');
  expect(sent()).toEqual([]);

  await untilScreenSettles();
  open(id);
  await press('Другая причина');
  await waitFor(() => expect(status()).toBe(90), { timeout: 20_000 });
  await press('Вернуть заказ');
  await inToast('Будем рады помочь в другой раз'); // the result was held back until now
  await act(() => wait(500));
  expect([status(id) < 20, sent()]).toEqual([true, [{ orderId: '812', action: 'ORDER_CANCEL' }]]);
});

it.each([
  ['the app goes away before its toast has come', 'goAway', 0],
  ['the app goes away while its toast stands', 'goAway', 1500],
  ['the customer signs out', 'signOut', 1500],
] as const)('sends a held cancel when %s, and once only', async (_when, leave, after) => {
  const { [leave]: goAway, sent, status, route } = openPoll();
  await press('Другая причина');
  await waitFor(() => expect(route()).toBe(MAIN_SCREEN));
  await act(() => wait(after));
  await goAway();
  // Later the end of its toast would send it, without the session.
  await waitFor(() => expect(status()).toBe(90), { timeout: 4000 });
  await act(() => wait(1500));
  expect([sent().length, screen.queryByText('Вернуть заказ')]).toEqual([1, null]);
});

it('does not repeat a cancel whose customer has signed out meanwhile', async () => {
  const { signOut, sent, stand } = openPoll();
  stand.fault({ operation: 'VoverOOrderCancelByWizard', kind: 'status', status: 503 });
  const reason = await findReady('Изменились планы');
  const release = holdAnswers();
  fireEvent.click(reason);
  await waitFor(() => expect(sent()).toHaveLength(1));
  await signOut();
  release();
  await inToast('Что-то пошло не так');
  expect(sent()).toHaveLength(1);
});

it('leads to another specialist in place of the chosen one', async () => {
  const { world, route } = openPoll();
  actOnOrder(world, { id: '812', appointedId: '1001' });
  await press('Другой специалист Велто выполнит заказ');
  await screen.findByText(/С кем/);
  expect(screen.queryByText('Сергей Павлович')).toBeNull();
  // A second tap on the reason would drop the chosen specialist.
  expect(isDisabled(await screen.findByText('Марина К.'))).toBe(true);
  await press('Марина К.');
  await waitFor(() => expect(world.orders.find(({ id }) => id === '812')!.appointedId).toBe('1002'));
  await waitFor(() => expect(route()).toBe(MAIN_SCREEN));
});

it('stays open when the chosen specialist could not be dropped', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, world, route } = openPoll();
  actOnOrder(world, { id: '812', appointedId: '1001' });
  await screen.findByText('Нужен другой специалист');
  await act(() => wait(300)); // until the chat's actions are known
  stand.fault({ operation: 'ChatAction', kind: 'status', status: 500 });
  await press('Нужен другой специалист');
  await screen.findByTestId('uiLoader');
  await waitFor(() => expect(screen.queryByTestId('uiLoader')).toBeNull());
  expect(route()).toBe(CANCEL_POLL);
});

it.each(['800', 'unknown'])('goes by itself when there is nothing to cancel: order %s', async (id) => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { route } = openPoll(id);
  expect(route()).toBe(CANCEL_POLL);
  await waitFor(() => expect(route()).toBe(MAIN_SCREEN));
});
