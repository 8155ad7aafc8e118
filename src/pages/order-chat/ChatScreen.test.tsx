import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import type { Chat } from '@entities/order-chats';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { say } from '../../../stand/chat/changeChat';
import { changeOrder } from '../../../stand/order/changeOrder';
import { changeSpecialist } from '../../../stand/profile/changeSpecialist';
import { openScreen } from '../../../tests/openScreen';
import { untilScreenSettles } from '../../../tests/taps';
import type { StandOptions } from '../../../tests/withStand';
import { Profile } from '../profile/Profile';
import { selectUnreadMessages } from './unreadCounter';
import { ChatScreen } from '.';

const { BAN_PROFILE, CHAT, REVIEW } = SCREENS.ORDER;
const { EMPTY } = SCREENS.ROOT;
const { MAIN } = SCREENS.PROFILE;
const chat = { orderId: '812', chatId: '8121001' };

beforeEach(() => {
  vi.spyOn(logger, 'error').mockReturnValue();
});
afterEach(() => vi.restoreAllMocks());

/** On top of another screen, as always in the app. */
function openChat(options: StandOptions = {}, params: object = {}) {
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  const opened = openScreen(() => null, {
    ...options,
    others: (Stack) => (
      <>
        <Stack.Screen name={CHAT} getComponent={() => ChatScreen} />
        <Stack.Screen name={MAIN} getComponent={() => Profile} />
        {[BAN_PROFILE, REVIEW].map((name) => (
          <Stack.Screen key={name} name={name} getComponent={() => () => null} />
        ))}
      </>
    ),
  });
  act(() => opened.navigation.navigate(CHAT, { ...chat, ...params }));
  const eventsOf = (name: string) => sent.filter(([event]) => event === name).map(([, data]) => data);
  return { ...opened, eventsOf };
}
const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const openMenu = async () => fireEvent.click(await screen.findByRole('button', { name: 'Меню' }));

it('counts what waits in the other chats, or in that of whoever does the work', () => {
  const count = (_id: string, unreadMessageCount: number | null, type = 'MSNGR_PREP_CLIENT') => ({
    _id,
    unreadMessageCount,
    type,
    status: 10,
  });
  const messengerChats = [
    count('a', 1),
    count('b', 2),
    null,
    count('c', null),
    count('d', 4),
    count('support', 8, 'MSNGR_ADMIN_CLIENT'),
  ];
  const withUser = (_id: string, extUserId: string) =>
    ({ _id, users: [{ __typename: 'ProfileChatUser', extUserId }] }) as Chat;
  const replies = { messengerChats: [withUser('a', '1'), withUser('d', '4')] };
  const unread = (appointedPrepId?: string, prepId: string | undefined = '1') =>
    selectUnreadMessages({ response: { messengerChats }, chatId: 'a', prepId, appointedPrepId, replies });
  expect([unread(), unread('4'), unread('1'), unread('7')]).toEqual([6, 4, 0, 0]);
});

it('shows whom the last screen knew until the chat is there, and tries again', async () => {
  const fallbackProfile = {
    id: '1001',
    name: 'Сергей',
    shortName: 'Сергей',
    reviewsCount: 0,
    isBanned: false,
    isVerified: true,
  };
  const { eventsOf, navigation } = openChat(
    { faults: [{ operation: 'MessengerChats', kind: 'status', status: 500 }] },
    { fallbackProfile, fromSection: 'chatlist' },
  );
  await screen.findByText('Сергей');
  expect(screen.getByText('Нет отзывов')).toBeTruthy();
  await press('Попробовать ещё раз');
  await screen.findByText('Сергей Павлович');
  await screen.findByPlaceholderText('Написать сообщение...');
  await screen.findByRole('button', { name: 'Назад, 1 новое сообщение' });
  expect(eventsOf('page_prep_chat_shown')).toEqual([]); // it wasn't known yet who the chat is with

  await press('Сергей Павлович');
  expect(navigation.getCurrentRoute()).toMatchObject({ name: MAIN, params: { profileId: '1001', ...chat } });
  act(() => navigation.goBack());
  await waitFor(() =>
    expect(eventsOf('page_prep_chat_shown')).toMatchObject([
      { prep_id: '1001', order_id: '812', from_section: 'chatlist', chat_unread_count: 1 },
    ]),
  );
});

it.each([false, true])(
  'gives way to a warning when the specialist is blocked (with their profile open: %s)',
  async (withProfile) => {
    const { navigation, openNames, world } = openChat();
    await screen.findByPlaceholderText('Написать сообщение...');
    if (withProfile) {
      await untilScreenSettles();
      await press('Сергей Павлович');
      await untilScreenSettles();
      expect(openNames()).toEqual([EMPTY, CHAT, MAIN]);
    }
    await act(async () => changeSpecialist(world, { id: '1001', isBanned: true }));
    await waitFor(() => expect(openNames()).toEqual([EMPTY, BAN_PROFILE]));
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      orderId: '812',
      profile: { id: '1001' },
      fromSection: 'deeplink',
    });
  },
);

// Without a layout, the menu only shows the copy of its rows used for measuring, so open it once.
it('offers in its menu what fits the order', async () => {
  const { eventsOf, navigation, world } = openChat();
  await screen.findByPlaceholderText('Написать сообщение...');
  await openMenu();
  await screen.findByText('Удалить чат');
  expect(screen.queryByText('Позвонить специалисту')).toBeNull();
  await press('Выбрать этого специалиста');
  await waitFor(() => expect(world.orders[0]!.appointedId).toBe('1001'));
  await screen.findByText('Выбрать другого специалиста');
  expect(screen.queryByText('Удалить чат')).toBeNull();

  await act(async () => void changeOrder(world, { id: '812', appointedId: '1001', status: 40 }));
  await waitFor(() => expect(screen.getAllByText('Оставить отзыв')).toHaveLength(2)); // here and below the messages
  fireEvent.click(screen.getAllByText('Оставить отзыв')[0]!);
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: REVIEW,
      params: { fromSection: 'prep_chat' },
    }),
  );
  expect(eventsOf('prep_action_clicked')).toMatchObject(
    ['nazn', 'cl_review'].map((action_id) => ({ action_id, from_section: 'prep_chat_menu' })),
  );
});

it('offers to call as soon as contacts have been exchanged', async () => {
  const { navigation, openNames, world } = openChat();
  await screen.findByPlaceholderText('Написать сообщение...');
  await openMenu();
  await screen.findByText('Удалить чат');
  expect(screen.queryByText('Позвонить специалисту')).toBeNull();
  act(() => navigation.goBack());
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
  const button = { __typename: 'MessageActionCall', _id: 'call', type: 'call' } as const;
  act(() => void say(world, world.orders[0]!, '1001', { buttons: [button] }));
  act(() => navigation.navigate(CHAT, chat));
  await openMenu();
  await screen.findByText('Позвонить специалисту');
});

it('is left once it is deleted, and not before', async () => {
  const { eventsOf, openNames, stand, world } = openChat();
  const isHidden = () => world.chats.find(({ id }) => id === chat.chatId)?.isHidden;
  await screen.findByPlaceholderText('Написать сообщение...');
  await openMenu();
  await press('Удалить чат');
  await screen.findByText('Удалить чат?');
  stand.fault({ operation: 'ChatAdditionalAction', kind: 'status', status: 500 });
  await press('Удалить');
  await screen.findByText('Не удалось удалить чат, попробуйте ещё раз');
  expect([isHidden(), openNames()]).toEqual([false, [EMPTY, CHAT]]);

  await new Promise((resume) => setTimeout(resume, 300)); // buttons ignore double taps
  await press('Удалить');
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
  expect(isHidden()).toBe(true);
  const deletion = { action_id: 'delete_chat', from_section: 'prep_chat_menu' };
  expect(eventsOf('prep_action_clicked')).toMatchObject([deletion, deletion]);
});
