import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { useOrderById } from '@entities/order';
import { ActionChooseSpec } from '@entities/order-chats';
import { SCREENS } from '@libs/navigation';
import { say } from '../../../stand/chat/changeChat';
import { changeOrder } from '../../../stand/order/changeOrder';
import { openScreen } from '../../../tests/openScreen';
import { ButtonActions } from '.';

const ofChat = { orderId: '812', chatId: '8121001' };

function open(profileId: string, chatId?: string) {
  const heard = { onActionPressed: vi.fn(), navigateToChat: vi.fn(), navigateToReview: vi.fn() };
  const server = openScreen(() => (
    <ButtonActions orderId="812" profileId={profileId} chatId={chatId} {...heard} />
  ));
  const joined = () =>
    server.stand.received.requests.filter(({ operation }) => operation === 'JoinProfileToMsngr').length;
  return { ...server, ...heard, joined };
}
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

it.each([
  ['makes one chat for the first message', false, [['8121020', '812']]],
  ['tells that no chat could be made', true, []],
])('%s', async (_what, isBroken, opened) => {
  const { joined, navigateToChat, onActionPressed, stand } = open('1020');
  vi.spyOn(logger, 'error').mockReturnValue();
  if (isBroken) stand.fault({ operation: 'JoinProfileToMsngr', kind: 'status', status: 500 });
  await press('Написать');
  if (isBroken) await screen.findByText('Что-то пошло не так');
  await waitFor(() => expect(navigateToChat.mock.calls).toEqual(opened));
  expect(joined()).toBe(1);
  expect(onActionPressed).toHaveBeenCalledExactlyOnceWith('chat');
});

it('leads to the chat that there is, and to the review once the work is done', async () => {
  const { joined, navigateToChat, navigateToReview, queryClient, world } = open('1001', '8121001');
  await press('Написать');
  expect(navigateToChat).toHaveBeenCalledWith('8121001', '812');
  expect(joined()).toBe(0);
  expect(screen.queryByText('Позвонить')).toBeNull(); // they haven't exchanged contacts

  changeOrder(world, { id: '812', appointedId: '1001', status: 30 });
  await act(() => queryClient.refetchQueries());
  await screen.findByRole('button', { name: 'Позвонить' });

  changeOrder(world, { id: '812', status: 40 });
  await act(() => queryClient.refetchQueries());
  await press('Оставить отзыв');
  expect(navigateToReview).toHaveBeenCalledWith(expect.stringContaining('/reviews/add'));
  expect(screen.getAllByRole('button')).toHaveLength(1);

  // If the order has no review link, there must not be a button that does nothing.
  queryClient.setQueriesData<{ orders: object[] }>(
    { queryKey: ['OrderById'] },
    (answer) => answer && { orders: answer.orders.map((order) => ({ ...order, authReviewLink: null })) },
  );
  await waitFor(async () => {
    await press('Оставить отзыв');
    expect(navigateToReview).toHaveBeenLastCalledWith('');
  });
});

/** Behaves like the order's screen, on top of which the profile opens. */
function OrderBelow() {
  useOrderById({ orderId: ofChat.orderId }, { subscriptions: { withOrderStatus: true } });
  return null;
}

it.each(['chosen here', 'chosen on another device', 'asked for it in their chat'])(
  'lets the customer call a specialist who was %s',
  async (how) => {
    const { navigation, stand, world } = openScreen(
      () => (
        <>
          <OrderBelow />
          <ButtonActions {...ofChat} profileId="1001" navigateToChat={vi.fn()} navigateToReview={vi.fn()} />
          <ActionChooseSpec {...ofChat} profileName="Сергей" profileModel="SPECIALIST" onPress={vi.fn()} />
        </>
      ),
      { others: (Stack) => <Stack.Screen name={SCREENS.ORDER.CHAT} getComponent={() => () => null} /> },
    );
    const choose = await screen.findByText('Выбрать этого специалиста');
    await screen.findByText('Написать');
    expect(screen.queryByText('Позвонить')).toBeNull();
    if (how === 'chosen on another device') {
      const heard = () => stand.received.subscriptions.map(({ operation }) => operation);
      await waitFor(() => expect(heard()).toContain('OrderStatus'));
      changeOrder(world, { id: ofChat.orderId, appointedId: '1001' });
    } else if (how === 'asked for it in their chat') {
      act(() => navigation.navigate(SCREENS.ORDER.CHAT, ofChat));
      const button = { __typename: 'MessageActionCall', _id: 'call', type: 'call' } as const;
      act(() => void say(world, world.orders[0]!, '1001', { buttons: [button] }));
      act(() => navigation.goBack());
    } else fireEvent.click(choose);
    await screen.findByText('Позвонить');
  },
);
