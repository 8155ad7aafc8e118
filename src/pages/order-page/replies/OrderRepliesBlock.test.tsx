import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createStore, Provider } from 'jotai';
import { Profiler, useEffect } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { beforeEach, expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { MILLISECONDS_IN_DAY } from '@core/dates';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { IntersectionObserverContext } from '@libs/uikit-rn';
import { keyValue } from '@platform/storage';
import { changeChat, say } from '../../../../stand/chat/changeChat';
import { aMessage, findChat } from '../../../../stand/chat/chats';
import { changeOrder } from '../../../../stand/order/changeOrder';
import type { Order } from '../../../../stand/order/orders';
import { tell } from '../../../../stand/world';
import { beginAtNoon } from '../../../../tests/noon';
import { openScreen } from '../../../../tests/openScreen';
import { OrderFlatListContextWrapper, type OrderFlatListSettings } from '../block/OrderFlatListContext';
import { OrderScreenContextWrapper } from '../stage/OrderScreenContextWrapper';
import { useOrderDataContext } from '../store/context';
import type { OrderDataContextValue } from '../store/orderData';
import { OrderDataContextWrapper } from '../store/OrderDataContextWrapper';
import { OrderRepliesBlock } from './OrderRepliesBlock';
import * as card from './OrderRepliesCard';
import { useFlatListSettingsForReplies } from './useFlatListSettingsForReplies';

beforeEach(async () => {
  await keyValue.clear();
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(50);
});

const everythingIsSeen = {
  scrollOffset: makeMutable(0),
  scrollHeight: makeMutable(844),
  hitSettings: { minVisiblePercent: 50, minFillViewportPercent: 50 },
  getScrollableNode: () => document.body,
};
const machineryStatus = 'Работаем над заказом';

/** The other blocks don't matter here. */
function Replies() {
  const replies = useFlatListSettingsForReplies();
  if (!replies) return null;
  const { scrollOffset } = everythingIsSeen;
  const others = {
    scrollOffset,
    selectedSpecialist: { visible: false },
    prigsAndListing: { visible: true, header: { title: machineryStatus } },
  };
  return (
    <OrderFlatListContextWrapper {...(others as unknown as OrderFlatListSettings)} replies={replies}>
      <OrderRepliesBlock />
    </OrderFlatListContextWrapper>
  );
}

/** Opens the replies of an order with these changes. */
function openReplies({ blockedIds = [], ...changes }: Partial<Order> & { blockedIds?: string[] } = {}) {
  const events = vi.spyOn(analytics, 'registerEvent').mock.calls;
  const store = createStore();
  let data: OrderDataContextValue;
  const WithData = () => {
    const context = useOrderDataContext();
    useEffect(() => {
      data = context;
    }, [context]);
    return <Replies />;
  };
  const routeName = SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT;
  const Screen = () => (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={routeName} routeKey="key" routeParams={{ orderId: '812' }}>
        <OrderScreenContextWrapper routeName={routeName} routeParams={{}} isSharedAnimationComplete>
          <IntersectionObserverContext value={everythingIsSeen}>
            <WithData />
          </IntersectionObserverContext>
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  );
  const opened = openScreen(Screen, {
    others: (Stack) =>
      [SCREENS.ORDER.CHAT, SCREENS.ORDER.BAN_PROFILE].map((name) => (
        <Stack.Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  const { world } = opened;
  changeOrder(world, { id: '812', ...changes });
  for (const specialist of world.specialists)
    if (blockedIds.includes(specialist.id)) specialist.isBanned = true;
  const order = world.orders[0]!;
  return {
    ...opened,
    order,
    eventsOf: (name: string) =>
      events.flatMap(([event, payload]): Record<string, unknown>[] =>
        event === name ? [{ ...payload }] : [],
      ),
    write: (extUserId: string) =>
      act(async () => {
        const event = { orderId: Number(order.id), extUserId, userType: 'PROFILE', isWriting: true };
        tell(world, order.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', event);
      }),
    stopWriting: (profileId: string) =>
      act(() => store.set(data.profiles.writing.get(profileId)!, { writingTime: 0 })),
  };
}

/** The rows as announced by screen readers, including those still fading in. */
const rows = () =>
  screen.queryAllByRole('link', { hidden: true }).map((row) => row.textContent.replace(/\d\d:\d\d/, ' at '));

it('tells of everybody who has replied or is about to: pinned ones first, then the latest', async () => {
  await keyValue.set('PINNED_CHATS_FOR_ORDER_812', '["8121004"]');
  const { write } = openReplies({ blockedIds: ['1002'] });
  await waitFor(() => expect(rows()).toHaveLength(4));
  await write('1005');
  await waitFor(() =>
    expect(rows()).toEqual([
      'Антон В.Нет отзывовДобрый вечер, готов помочь',
      'Роман К.5,04печатает...',
      'Сергей Павлович at 4,9128Могу приехать завтра после шести, сделаю за 2 500 ₽.2',
      'Марина К.ЗаблокированЗамечены нарушения',
      'Тимур Н. at 4,873Выезд и замена — 2 500 ₽',
    ]),
  );
  expect(screen.getAllByTestId('divider').map((line) => line.parentElement?.textContent)).toEqual([
    rows()[0],
  ]);
});

it('removes a chat that was deleted, and does not count one in which only the customer has written', async () => {
  const { world, order } = openReplies();
  findChat(world.chats, order, '1003')!.messages = [aMessage({ author: 'CLIENT', text: 'Когда приедете?' })];
  await waitFor(() => expect(rows()).toHaveLength(4));
  await screen.findByLabelText('3 предложения');
  await act(async () => void changeChat(world, { id: '8121002', isHidden: true }));
  await screen.findByLabelText('2 предложения');
  await waitFor(() =>
    expect(rows()).toEqual([
      expect.stringMatching(/^Тимур.*Когда приедете/),
      expect.stringMatching(/^Сергей/),
      expect.stringMatching(/^Антон/),
    ]),
  );
});

it('says what the numbers and the dot next to them mean', async () => {
  openReplies();
  const row = (await screen.findByText('Сергей Павлович')).closest('[role="link"]')!;
  const names = () =>
    [...row.querySelectorAll('[aria-label]')].map((each) => each.getAttribute('aria-label'));
  await waitFor(() => expect(names()).toEqual(['Онлайн', 'Рейтинг 4,9', '128 отзывов', '2 новых сообщения']));
});

it.each([
  ['Сергей Павлович', SCREENS.ORDER.CHAT, { orderId: '812', chatId: '8121001', fromSection: 'chatlist' }],
  ['Марина К.', SCREENS.ORDER.BAN_PROFILE, { profile: { id: '1002', name: 'Марина К.' } }],
  ['Роман К.', SCREENS.ROOT.EMPTY, undefined], // hasn't written anything yet
])('a press on %s leads to "%s"', async (name, screenName, params) => {
  const { write, navigation } = openReplies({ blockedIds: ['1002'] });
  await waitFor(() => expect(rows()).toHaveLength(4));
  await write('1005');
  fireEvent.click(await screen.findByText(name));
  await act(() => wait(0));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: screenName, ...(params && { params }) });
});

it('draws only the row of the specialist whom an event is about', async () => {
  const drawn: string[] = [];
  const { OrderRepliesCard } = card;
  vi.spyOn(card, 'OrderRepliesCard').mockImplementation((props) => (
    <Profiler id={props.profileId} onRender={(id) => drawn.push(id)}>
      <OrderRepliesCard {...props} />
    </Profiler>
  ));
  const { write, world, order } = openReplies();
  await waitFor(() => expect(rows()).toHaveLength(4));
  const view = async (extUserId: string) => {
    const event = { orderId: Number(order.id), extUserId, userType: 'PROFILE' };
    tell(world, order.customerId, 'MSG_VIEWING_ORDER', event);
  };
  const speak = async (profileId: string) => void say(world, order, profileId, { text: 'Могу завтра' });
  await act(() => wait(200));
  for (const happens of [write, view, speak]) {
    drawn.length = 0;
    await act(() => happens('1003'));
    await act(() => wait(200));
    expect(drawn.filter((id) => id !== '1003')).toEqual([]);
  }
  expect(drawn).not.toEqual([]);
  expect(rows()[0]).toMatch(/Могу завтра/);
});

it('tells analytics once who is seen, and who is seen writing each time that they begin', async () => {
  const { write, stopWriting, eventsOf } = openReplies();
  await waitFor(() => expect(eventsOf('order_chat_shown')).toHaveLength(4));
  await write('1005');
  await write('1001'); // has a chat
  const typing = () => eventsOf('order_prep_is_typing_shown').map(({ prep_id }) => prep_id);
  await waitFor(() => expect(typing()).toEqual(['1005']));
  await write('1005');
  stopWriting('1005');
  await write('1005');
  await waitFor(() => expect(typing()).toEqual(['1005', '1005']));
  expect(eventsOf('order_chat_shown')).toHaveLength(4);
  expect(eventsOf('order_chatlist_shown')).toHaveLength(1);
});

it('is folded away once a specialist is chosen, until it is pressed', async () => {
  const { eventsOf } = openReplies({ appointedId: '1001' });
  await waitFor(() => expect(rows()).toEqual(['Предложения4']));
  fireEvent.click(screen.getByText('Предложения'));
  await waitFor(() => expect(rows()).toHaveLength(4));
  fireEvent.click(screen.getByText('Предложения'));
  expect(eventsOf('order_zayavka_minimized_clicked')).toMatchObject([{ machinery_status: machineryStatus }]);
});

it('lets the replies to an offer come in one by one', async () => {
  openReplies({ chosenIds: ['1001'], isPublished: false, wasPublished: false });
  const counts = new Set<number>();
  await waitFor(() => {
    counts.add(rows().length);
    expect(rows()).toHaveLength(4);
  });
  expect([...counts]).toEqual([0, 1, 2, 3, 4]);
});

it('names the day of replies that have grown old when the customer returns to the app', async () => {
  beginAtNoon();
  openReplies();
  const hours = () => screen.queryAllByText(/^\d\d:\d\d$/);
  await waitFor(() => expect(hours()).toHaveLength(4));
  vi.setSystemTime(Date.now() + MILLISECONDS_IN_DAY);
  fireEvent(document, new Event('visibilitychange'));
  await waitFor(() => expect(hours()).toHaveLength(0));
});
