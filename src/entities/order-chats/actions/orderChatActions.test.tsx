import { StackActions } from '@react-navigation/native';
import { defaultScheduler, notifyManager } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { openScreen } from '../../../../tests/openScreen';
import { isTouchable, untilNextTap } from '../../../../tests/taps';
import { type StandOptions, withStand } from '../../../../tests/withStand';
import type { Container } from '../chatsQuery';
import { useMessengerChats } from '../useMessengerChats';
import { ChatActions } from './ChatActions';
import { useUpdateChosenSpecialistAction } from './useOrderChatAction';

const container: Container = { relType: 'ORDER', relValue: '812' };
const chatWith = (profileId: string) => `812${profileId}`;

/** Opens the row of actions below a chat, as part of a screen that also knows the order's chats. */
function openActions(options?: StandOptions) {
  const heard = { onPrepChatActionPressed: vi.fn(), onReviewPress: vi.fn() };
  const opened = openScreen(
    function Chat() {
      useMessengerChats(container, { subscriptions: {} });
      return (
        <ChatActions
          {...container}
          {...heard}
          chatId={chatWith('1001')}
          onAdminChatActionPressed={() => {}}
        />
      );
    },
    {
      ...options,
      others: (Stack) => <Stack.Screen name={SCREENS.PROFILE.MAIN} getComponent={() => () => null} />,
    },
  );
  return { ...opened, ...heard };
}
const findButton = (name: string) => screen.findByRole('button', { name });
/** The buttons are disabled again whenever the actions are reloaded, perhaps just before the press. */
async function pressOnceReady(name: string) {
  const findReady = () =>
    screen
      .queryAllByRole('button', { name })
      .find((button) => button.getAttribute('aria-disabled') !== 'true');
  do await waitFor(() => expect(findReady()).toBeDefined());
  while (!findReady());
  fireEvent.click(findReady()!);
}

it('chooses nobody by the second tap on the reply that opened the chat', async () => {
  openActions();
  const button = await findButton('Выбрать');
  expect(isTouchable(button)).toBe(false);
  await waitFor(() => expect(isTouchable(button)).toBe(true));
});

it('chooses a specialist in the chat, and takes no second tap for dropping them', async () => {
  const { onPrepChatActionPressed, onReviewPress, stand, world } = openActions();
  const sent = () => stand.received.requests.filter(({ operation }) => operation === 'ChatAction').length;
  fireEvent.click(await findButton('Выбрать'));
  fireEvent.click(await findButton('Отказаться'));
  await screen.findByText('Сергей Павлович выполнит ваш заказ');
  expect([world.orders[0]!.appointedId, sent()]).toEqual(['1001', 1]);
  fireEvent.click(screen.getByText('Отменить'));
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());

  await pressOnceReady('Выбрать');
  await screen.findByText('Сергей Павлович выполнит ваш заказ');
  await pressOnceReady('Отказаться');
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());
  await waitFor(() => expect(screen.queryByText('Сергей Павлович выполнит ваш заказ')).toBeNull());

  await act(async () => void changeOrder(world, { id: '812', appointedId: '1001', status: 40 }));
  await pressOnceReady('Оставить отзыв');
  expect(onPrepChatActionPressed).toHaveBeenLastCalledWith('cl_review');
  expect(onReviewPress).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('/reviews/add'));
});

it('confirms a choice that failed at first, and was late when the customer had left the chat', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { navigation, stand, world } = openActions();
  stand.fault({ operation: 'ChatAction', kind: 'status', status: 500 });
  fireEvent.click(await findButton('Выбрать'));
  await screen.findByText(/^Что-то пошло не так/);
  await untilNextTap();

  stand.fault({ operation: 'ChatAction', kind: 'slow', ms: 300 });
  await pressOnceReady('Выбрать');
  act(() => navigation.dispatch(StackActions.replace(SCREENS.PROFILE.MAIN)));
  await screen.findByText('Сергей Павлович выполнит ваш заказ');
  fireEvent.click(screen.getByText('Отменить'));
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());
});

it('confirms a choice, and can undo it, while the new actions are loading', async () => {
  const { stand, world } = openActions({
    faults: [{ subscription: 'MessengerChatsActions', kind: 'graphqlError', times: 9 }],
  });
  await findButton('Выбрать');
  stand.fault({ operation: 'MessengerChatsActions', kind: 'slow', ms: 4000 });
  await pressOnceReady('Выбрать');
  const undo = await screen.findByText('Отменить');
  expect(world.orders[0]!.appointedId).toBe('1001');
  expect(screen.getByRole('button', { name: 'Выбрать' }).getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(undo);
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());
  await pressOnceReady('Выбрать');
  await waitFor(() => expect(world.orders[0]!.appointedId).toBe('1001'));
});

it.each([
  ['by itself', 1],
  ['when the customer returns to the chat', 2],
])('asks again %s if the actions could not be loaded', async (_when, times) => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const fault = { operation: 'MessengerChatsActions', kind: 'status', status: 500, times } as const;
  const { navigation, stand } = openActions({ faults: [fault] });
  const asked = () => stand.received.requests.filter(({ operation }) => operation === fault.operation).length;
  await waitFor(() => expect(asked()).toBe(2));
  if (times === 2) {
    await act(() => wait(300));
    expect(screen.queryByText('Выбрать')).toBeNull();
    act(() => navigation.navigate(SCREENS.PROFILE.MAIN, { profileId: '1001' }));
    act(() => navigation.goBack());
  }
  await findButton('Выбрать');
});

/** A specialist has been chosen, and the customer wants another one. The socket is too slow to help. */
async function openReplacement() {
  notifyManager.setScheduler(defaultScheduler); // as in the app, where components are updated a moment after a change
  const { stand, world, wrapper, queryClient } = withStand();
  stand.fault({ subscription: 'MessengerChatsActions', kind: 'graphqlError' });
  changeOrder(world, { id: '812', appointedId: '1001' });
  const { result } = renderHook(
    () => useUpdateChosenSpecialistAction({ ...container, chatId: chatWith('1001') }),
    { wrapper },
  );
  await expect
    .poll(() => stand.received.requests.filter(({ operation }) => operation === 'MessengerChatsActions'))
    .toHaveLength(1);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => wait(0)); // updates the component
  const heard: string[] = [];
  const replaceBy = (profileId: string) =>
    act(() =>
      result.current
        .updateChosenSpec(chatWith(profileId), {
          onSuccess: () => heard.push('chosen'),
          onCancelSpecError: () => heard.push('not dropped'),
          onChooseSpecError: () => heard.push('not chosen'),
        })
        .catch(() => heard.push('rejected')),
    );
  return { stand, world, heard, replaceBy };
}

it('takes another specialist in place of the chosen one', async () => {
  const { world, heard, replaceBy } = await openReplacement();
  await replaceBy('1002');
  await waitFor(() => expect(heard).toEqual(['chosen']));
  expect(world.orders[0]!.appointedId).toBe('1002');
});

it.each([
  ['the first can’t be dropped', true, '1002', ['not dropped', 'rejected'], '1001'],
  ['the other one offers no choice', false, '1077', ['not chosen'], null],
])('tells if %s', async (_what, isBroken, profileId, expected, appointedId) => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, world, heard, replaceBy } = await openReplacement();
  if (isBroken) stand.fault({ operation: 'ChatAction', kind: 'status', status: 500 });
  await replaceBy(profileId);
  expect(heard).toEqual(expected);
  expect(world.orders[0]!.appointedId).toBe(appointedId);
  expect(logged.mock.calls.some(([, message]) => message === 'Unknown chat action error')).toBe(isBroken);
});
