import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createStore, Provider } from 'jotai';
import { useState } from 'react';
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { bottomSheetOptions, SCREENS, useVeltoRoute } from '@libs/navigation';
import { clipboard } from '@platform/clipboard';
import { monitoring } from '@platform/monitoring';
import { changeOrder } from '../../../../stand/order/changeOrder';
import type { Order } from '../../../../stand/order/orders';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import { openScreen } from '../../../../tests/openScreen';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { OrderScreenContextWrapper } from '../stage/OrderScreenContextWrapper';
import { OrderDataContextWrapper } from '../store/OrderDataContextWrapper';
import { CancelChosenSpecModal } from './CancelChosenSpecModal';
import { OrderSelectedSpecialist } from './OrderSelectedSpecialist';
import { useFlatListSettingsForSelectedSpecialist } from './useFlatListSettingsForSelectedSpecialist';

const { CANCEL_CHOSEN_SPEC, CHAT, DETAIL_NO_SHARED_ELEMENT: ORDER } = SCREENS.ORDER;

function Chosen() {
  const settings = useFlatListSettingsForSelectedSpecialist();
  const logFetchers = useOrderScreenContext((order) => order.logFetchers);
  if (!settings?.visible) return null;
  const { appointedPrepId = '', ...block } = settings;
  return <OrderSelectedSpecialist {...block} appointedPrepId={appointedPrepId} logFetchers={logFetchers} />;
}

/** An order's screen that only contains this block. */
function OrderScreen() {
  const { key, name, params } = useVeltoRoute<typeof ORDER>();
  const [store] = useState(createStore);
  return (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={name} routeKey={key} routeParams={params}>
        <OrderScreenContextWrapper routeName={name} routeParams={params} isSharedAnimationComplete>
          <Chosen />
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  );
}

/** An order of the stand's customer, with Сергей as the chosen specialist. */
function openOrder(fields: Partial<Order> = {}) {
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  const opened = openScreen(() => null, {
    others: (Stack) => (
      <>
        <Stack.Screen name={ORDER} getComponent={() => OrderScreen} />
        <Stack.Screen name={CHAT} getComponent={() => () => null} />
        <Stack.Screen
          name={CANCEL_CHOSEN_SPEC}
          getComponent={() => CancelChosenSpecModal}
          options={bottomSheetOptions}
        />
      </>
    ),
  });
  const order = changeOrder(opened.world, {
    id: '812',
    repliedIds: ['1001'],
    appointedId: '1001',
    ...fields,
  });
  act(() => opened.navigation.navigate(ORDER, { orderId: '812' }));
  return { ...opened, order, eventsOf: (name: string) => sent.filter((event) => event[0] === name) };
}

const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);

/** The block's contents, from top to bottom. */
const parts = {
  chat: 'Написать специалисту',
  address: 'Лесная ул., 7',
  time: '18:00–20:00',
  payment: /^Кому платить/,
  support: /^Связаться/,
  contract: 'Как заключить договор?',
  request: 'Оставить отзыв',
  review: 'Ваша оценка',
  another: 'Нужен другой велто',
  warning: 'Заблокирован',
};
function shownParts() {
  const found = Object.entries(parts).flatMap(([part, text]) => {
    const element = screen.queryByText(text);
    return element ? [{ part, element }] : [];
  });
  const isAfter = (one: Element, other: Element) =>
    one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_PRECEDING ? 1 : -1;
  return found
    .toSorted((a, b) => isAfter(a.element, b.element))
    .map(({ part }) => part)
    .join(' ');
}

it.each([
  ['has just been chosen', {}, 'chat address time payment support contract request another'],
  ['has done the work', { status: 40 }, 'chat request address time payment support contract'],
  ['has a review', { status: 60 }, 'chat review support'],
])('shows what matters when the specialist %s', async (_when, fields, expected) => {
  openOrder(fields);
  await waitFor(() => expect(shownParts()).toBe(expected));
});

it('only warns of a specialist who is blocked, also of one who is in no list and no chat', async () => {
  const { world } = openOrder();
  await screen.findByText(parts.another);
  act(() => changeSpecialist(world, { id: '1001', isBanned: true }));
  await waitFor(() => expect(shownParts()).toBe('warning'));
  const stranger = world.specialists.at(-1)!;
  changeSpecialist(world, { id: stranger.id, isBanned: true });
  act(() => void changeOrder(world, { id: '812', appointedId: stranger.id }));
  await screen.findByText(stranger.name.split(' ')[0]!, { exact: false });
  expect(shownParts()).toBe('warning');
});

it('says so if the chat with the specialist is missing, and does without it', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { openNames, world } = openOrder();
  await screen.findByText(parts.another);
  expect(screen.queryByText('Что-то пошло не так')).toBeNull();
  act(() => void changeOrder(world, { id: '812', appointedId: world.specialists.at(-1)!.id }));
  await screen.findByText('Что-то пошло не так');
  expect(shownParts()).toBe('address time payment support contract request');
  expect(screen.queryByTestId('divider')).toBeNull();
  await press(parts.time);
  expect(openNames()).toHaveLength(2);
});

const refuse = async () => {
  await press(parts.another);
  const button = await screen.findByRole('button', { name: 'Отказаться' });
  const isDisabled = () => button.getAttribute('aria-disabled') === 'true';
  expect(isDisabled()).toBe(true); // a second tap on the first button would drop the specialist
  await waitFor(() => expect(isDisabled()).toBe(false));
  fireEvent.click(button);
};

it('drops the specialist at the second try, and leads back to the order', async () => {
  const { eventsOf, openNames, order, stand } = openOrder();
  stand.fault({ operation: 'ChatAction', kind: 'graphqlError' });
  await refuse();
  await screen.findByText('Что-то пошло не так');
  expect(openNames()?.at(-1)).toBe(CANCEL_CHOSEN_SPEC);
  await waitFor(() => {
    fireEvent.click(screen.getByText('Отказаться')); // ignored if it comes too soon after the first
    expect(order.appointedId).toBeNull();
  });
  await waitFor(() => expect(openNames()?.at(-1)).toBe(ORDER));
  expect(eventsOf('nazn_prep_action_clicked').map(([, event]) => event)).toMatchObject([
    { action_id: 'want_another_prep', prep_id: '1001', order_id: '812' },
    { action_id: 'snyat', prep_id: '1001', order_id: '812' },
    { action_id: 'snyat' },
  ]);
});

it('stays with the order if the customer had left the sheet before the specialist was dropped', async () => {
  const { navigation, openNames, order, queryClient, stand } = openOrder();
  stand.fault({ operation: 'ChatAction', kind: 'slow', ms: 300 });
  await refuse();
  act(() => navigation.goBack());
  await waitFor(() => expect(order.appointedId).toBeNull());
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(openNames()?.at(-1)).toBe(ORDER);
});

it('asks no longer whether to drop a specialist who is dropped', async () => {
  const { openNames, stand, world } = openOrder();
  await press(parts.another);
  await screen.findByText('Отказаться');
  await waitFor(() =>
    expect(stand.received.subscriptions.map(({ operation }) => operation)).toContain('MessengerChatsActions'),
  );
  act(() => void changeOrder(world, { id: '812', appointedId: null }));
  await waitFor(() => expect(openNames()?.at(-1)).toBe(ORDER));
});

it('looks an address up only if the order does not say where it is, and hands it over whole', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const address = 'Лесная ул., 7 & 9 #2\uD83C'; // cut in the middle of an emoji
  const { stand } = openOrder({ address, coordinates: null });
  await press(/^Лесная/);
  await press('Открыть на картах');
  const [link = ''] = openURL.mock.calls[0] ?? [];
  expect(new URL(link).searchParams.get('text')).toBe('Лесная ул., 7 & 9 #2');
  const lookedUp = stand.received.requests.filter(({ operation }) => operation === 'StaticMapGeoCode');
  expect(lookedUp).toMatchObject([{ variables: { address: `Россия, Москва, ${address}` } }]);
});

it('does not say that an address was copied when it was not', async () => {
  vi.spyOn(clipboard, 'copy').mockResolvedValue(false);
  openOrder();
  await press(parts.address);
  await press('Скопировать адрес');
  await screen.findByText('Не удалось скопировать адрес');
});
