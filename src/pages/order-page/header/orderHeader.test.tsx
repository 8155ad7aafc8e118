import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { createStore, Provider } from 'jotai';
import { beforeEach, expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import * as orders from '@entities/order';
import { type RootNavigator, SCREENS } from '@libs/navigation';
import { HEADER_TOGGLE_TEST_ID } from '@libs/uikit-rn';
import { pressBack } from '@platform/back-button/browserBack';
import { actOnOrder } from '../../../../stand/order/actOnOrder';
import type { Order } from '../../../../stand/order/orders';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import { openScreen } from '../../../../tests/openScreen';
import { holdAnswers } from '../../../../tests/withStand';
import { OrderScreenContextWrapper } from '../stage/OrderScreenContextWrapper';
import type { OrderRoute } from '../store/orderData';
import { OrderDataContextWrapper } from '../store/OrderDataContextWrapper';
import { ContainerWithHeaderWrapper } from './ContainerWithHeaderWrapper';

beforeEach(() => void vi.spyOn(analytics, 'registerEvent'));

const { CANCEL_POLL, DETAIL, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;
const { COMPLAIN_ABOUT_PROFILE } = SCREENS.PROFILE;
const { SUPPORT_ROOT_SCREEN } = SCREENS.ROOT;
const { NK } = SCREENS.SUMMARY;
/** The screens that the menu opens. */
const others = (Stack: RootNavigator) =>
  [CANCEL_POLL, COMPLAIN_ABOUT_PROFILE, SUPPORT_ROOT_SCREEN, NK].map((name) => (
    <Stack.Screen key={name} name={name} component={Nothing} />
  ));
const Nothing = () => null;

type Opening = { title?: string; orderId?: string; routeName?: OrderRoute['routeName'] };

function openOrder({ title, orderId = '812', routeName = DETAIL_NO_SHARED_ELEMENT }: Opening) {
  const store = createStore();
  const Header = () => (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={routeName} routeKey="key" routeParams={{ orderId }}>
        <OrderScreenContextWrapper
          routeName={routeName}
          routeParams={{ title }}
          isSharedAnimationComplete={false}
        >
          <ContainerWithHeaderWrapper containerStyle={{}}>{null}</ContainerWithHeaderWrapper>
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  );
  return openScreen(Header, { others });
}
/** The large title, as announced by screen readers. */
const shownTitle = () => screen.queryByRole('heading')?.textContent?.replaceAll('\u00A0', ' ');
const isWaiting = () => screen.queryByRole('progressbar') !== null;

it.each([
  ['from a card', { title: 'Смеситель' }, 'Смеситель', 'order'],
  ['by a link', {}, undefined, 'order'],
  [
    'from a card, but there is no such order',
    { title: 'Смеситель', orderId: '999' },
    'Смеситель',
    'Смеситель',
  ],
  ['by a link, but there is no such order', { orderId: '999' }, undefined, 'Ошибка'],
])('opened %s', async (_how, opening, atFirst, later) => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { world } = openOrder(opening);
  expect([shownTitle(), isWaiting()]).toEqual([atFirst, true]);
  expect(screen.getAllByText('Обновляем заказ').length).toBeGreaterThan(0);
  await waitFor(() => expect(isWaiting()).toBe(false));
  const order = world.orders.find(({ id }) => id === '812')!;
  expect(shownTitle()).toBe(later === 'order' ? order.title : later);
});

const rows = [
  'Опубликовать снова',
  'Скрыть заказ',
  'Детали заказа',
  'Поддержка',
  'Пожаловаться',
  'Отменить заказ',
];
const shownRows = () => rows.filter((row) => screen.queryByText(row));

it.each<[string, Partial<Order>, string]>([
  ['open', {}, 'Скрыть заказ, Детали заказа, Поддержка, Отменить заказ'],
  ['hidden', { isPublished: false }, 'Опубликовать снова, Детали заказа, Поддержка, Отменить заказ'],
  ['not ready yet', { isPublished: false, status: 0 }, 'Детали заказа, Поддержка, Отменить заказ'],
  ['given to somebody', { appointedId: '1001' }, 'Детали заказа, Поддержка, Пожаловаться, Отменить заказ'],
  ['reviewed', { appointedId: '1001', status: 60 }, 'Детали заказа, Поддержка, Пожаловаться'],
  ['cancelled', { status: 90 }, 'Детали заказа, Поддержка'],
])(
  'offers what can be done with an order that is %s since it was opened',
  async (_state, fields, expected) => {
    const { world } = openOrder({});
    await screen.findByText('Скрыть заказ');
    actOnOrder(world, { id: '812', ...fields });
    await waitFor(() => expect(shownRows().join(', ')).toBe(expected));
  },
);

it('does not offer to cancel an order that ended while it was loading', async () => {
  const { stand, world } = openOrder({});
  const answer = holdAnswers();
  await waitFor(() =>
    expect(stand.received.requests.map(({ operation }) => operation)).toContain('OrderById'),
  );
  actOnOrder(world, { id: '812', status: 90 });
  await act(() => wait(50)); // the socket announces it
  answer();
  await screen.findByText('Поддержка');
  await waitFor(() => expect(screen.queryByText('Отменить заказ')).toBeNull());
});

it('warns of a blocked specialist who is in no list and has no chat', async () => {
  const icon = vi.spyOn(orders, 'getIconForSimpleStatus');
  const { world } = openOrder({});
  const stranger = world.specialists.at(-1)!;
  changeSpecialist(world, { id: stranger.id, isBanned: true });
  actOnOrder(world, { id: '812', appointedId: stranger.id });
  await waitFor(() =>
    expect(icon.mock.lastCall?.[0]).toMatchObject({ status: 'orderFinished', profile: { isBanned: true } }),
  );
});

const told = () => vi.mocked(analytics.registerEvent).mock.calls.map(([name]) => name);
const pressInMenu = async (row: string) => {
  fireEvent.click(await screen.findByRole('button', { name: 'Открыть меню' }));
  const action = await screen.findByText(row);
  fireEvent.click(action);
  fireEvent.click(action); // a double tap only counts once
  await waitFor(() =>
    expect(screen.getByTestId(HEADER_TOGGLE_TEST_ID).getAttribute('aria-expanded')).toBe('false'),
  );
};

const aboutOrder = { orderId: '812' };
it.each([
  ['Отменить заказ', 2, CANCEL_POLL, { ...aboutOrder, fromSection: 'order' }, ['order_cancel_clicked']],
  ['Пожаловаться', 2, COMPLAIN_ABOUT_PROFILE, { ...aboutOrder, profileId: '1001' }, []],
  ['Поддержка', 2, SUPPORT_ROOT_SCREEN, { intercomOrderId: '812', fromSection: 'order_menu' }, []],
  // Replaces the order, with the animation of going back.
  ['Детали заказа', 1, NK, aboutOrder, []],
])('leads on by "%s"', async (row, depth, name, params, events) => {
  const { navigation, world } = openOrder({});
  actOnOrder(world, { id: '812', appointedId: '1001' });
  await screen.findByText('Пожаловаться');
  await pressInMenu(row);
  await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name, params }));
  await waitFor(() => expect(navigation.getRootState()?.routes).toHaveLength(depth));
  expect(told()).toEqual(['order_menu_shown', ...events]);
});

it('reports a menu that is opened and closed while the content is still rising', async () => {
  openOrder({ routeName: DETAIL });
  const toggle = screen.getByTestId(HEADER_TOGGLE_TEST_ID);
  for (const isOpen of ['true', 'false']) {
    fireEvent.click(toggle);
    await waitFor(() => expect(toggle.getAttribute('aria-expanded')).toBe(isOpen));
  }
  expect(told()).toEqual(['order_menu_shown']);
});

it('keeps room in an open menu for the actions of an order that is still loading', async () => {
  vi.spyOn(logger, 'info').mockReturnValue();
  openOrder({});
  const answer = holdAnswers();
  fireEvent.click(screen.getByRole('button', { name: 'Открыть меню' }));
  const menu = await screen.findByRole('dialog', { name: 'Меню' });
  await within(menu).findByRole('progressbar');
  answer();
  await within(menu).findByText('Поддержка');
  expect(within(menu).queryByRole('progressbar')).toBeNull();
});

it('opens an order to change with what is known of it', async () => {
  const { navigation } = openOrder({});
  await pressInMenu('Детали заказа');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(NK));
  expect(navigation.getCurrentRoute()?.params).toEqual({
    orderId: '812',
    term: 'Заменить смеситель на кухне',
    sessionId: 'session-812',
    isPublishToBo: true,
    orderStatusDescription: 'Специалисты отвечают',
    orderStatus: 'orderAtWork',
    isBoostedRecently: false,
  });
});

it.each(['Детали заказа', 'Отменить заказ'])(
  'opens nothing by "%s" if the customer has gone on while the menu closes',
  async (row) => {
    const { navigation, openNames } = openOrder({});
    fireEvent.click(await screen.findByRole('button', { name: 'Открыть меню' }));
    fireEvent.click(await screen.findByText(row));
    act(() => navigation.navigate(COMPLAIN_ABOUT_PROFILE, { profileId: '1001' }));
    await act(() => wait(600));
    expect(openNames()).toEqual([SCREENS.ROOT.EMPTY, COMPLAIN_ABOUT_PROFILE]);
  },
);

it('closes its menu by the back button', async () => {
  openOrder({});
  fireEvent.click(await screen.findByRole('button', { name: 'Открыть меню' }));
  await screen.findByRole('button', { name: 'Закрыть меню' });
  expect(screen.getByRole('dialog', { name: 'Меню' }).contains(document.activeElement)).toBe(true);
  act(() => expect(pressBack()).toBe(true));
  await screen.findByRole('button', { name: 'Открыть меню' });
});

it('shows the new status of a hidden order as soon as the socket tells it', async () => {
  const { stand } = openOrder({});
  await waitFor(() => expect(isWaiting()).toBe(false));
  stand.fault({ operation: 'OrderById', kind: 'hang', times: 9 });
  await pressInMenu('Скрыть заказ');
  await screen.findAllByText('Заказ скрыт');
});

it('hides an order and publishes it, tries again what has failed, and undoes a publication', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, world } = openOrder({});
  const refuse = () => stand.fault({ operation: 'ChangeOrderBoStatus', kind: 'status', status: 500 });
  const isPublished = () => world.orders.find(({ id }) => id === '812')!.isPublished;
  const tryAgainAfter = async (failure: string) => {
    await screen.findByText(failure);
    expect(isWaiting()).toBe(false);
    fireEvent.click(screen.getByText('Попробовать снова'));
  };
  refuse();
  await pressInMenu('Скрыть заказ');
  await tryAgainAfter('Ошибка приостановки поиска');
  await waitFor(() => expect(isPublished()).toBe(false));

  refuse();
  await pressInMenu('Опубликовать снова');
  await tryAgainAfter('Не удалось опубликовать заказ. Попробуйте ещё раз');
  await screen.findByText('Заказ опубликован, велто снова его видят');
  expect(isPublished()).toBe(true);

  refuse();
  fireEvent.click(screen.getByText('Отменить'));
  await tryAgainAfter('Ошибка приостановки поиска');
  await waitFor(() => expect(isPublished()).toBe(false));
  const [off, on] = ['order_visible_in_bo_turned_off', 'order_visible_in_bo_turned_on'];
  expect(told()).toEqual(['order_menu_shown', off, off, 'order_menu_shown', on, on]);
});
