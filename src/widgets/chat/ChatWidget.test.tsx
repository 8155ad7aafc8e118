import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { CHAT_EVENTS, type ChatEvent } from '@features/chat-widget';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { screenReader } from '@platform/screen-reader';
import { beginChat, read, say } from '../../../stand/chat/changeChat';
import { aMessage } from '../../../stand/chat/chats';
import { offerReview } from '../../../stand/chat/offers';
import { changeOrder } from '../../../stand/order/changeOrder';
import { meet } from '../../../stand/order/meeting';
import { beginAtNoon } from '../../../tests/noon';
import { openScreen } from '../../../tests/openScreen';
import { trackPrepChatActionClicked } from './chatAnalytics';
import { loggerListener } from './chatLog';
import { getErrorMessage } from './chatToasts';
import { createAnalyticsListener } from './sentAnalytics';
import { type ChatAnalyticsPayload, ChatWidget } from '.';

const payload: ChatAnalyticsPayload = {
  type: 'prepChat',
  profileId: '1001',
  orderId: '812',
  chatUnreadCount: 0,
  prepHasNazn: false,
  orderHasNazn: false,
  zId: '1',
  gityId: 'msk',
  prepHasPhoto: true,
  prepReviewsCount: 7,
  prepOnlineStatus: null,
};
const anEvent = (type: string, details: object, level = 'INFO') => ({ type, level, details }) as ChatEvent;

it.each([
  ['MESSAGES_LOADING_ERROR', {}, 'Не удалось загрузить чат\nВозможно, нет соединения с интернетом?'],
  [
    'MESSAGE_ACTION_HANDLER_ERROR',
    { error: new Error('Не звонит'), action: { type: 'call', phone: '+7900' } },
    'Не звонит\n📞 +7900',
  ],
  [
    'MESSAGE_ACTION_HANDLER_ERROR',
    { error: 'odd', action: { type: 'url', url: 'https://a' } },
    'Не удалось выполнить действие\n🌐 https://a',
  ],
  [
    'MESSAGE_ACTION_UNMATCHED',
    { actionId: 'x' },
    'Не удалось выполнить действие\nНет соответствующего action для x',
  ],
  ['SEND_MESSAGE_SUCCESS', {}, undefined],
] as const)('tells of %s what the customer can use', (key, details, text) => {
  expect(getErrorMessage(anEvent(CHAT_EVENTS[key], details))).toBe(text);
});

it('logs what happens, but not what people write', () => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const error = new Error('offline');
  const author = { _id: 'CLIENT-1', extUserType: 'CLIENT', client: { name: 'Анна' } };
  const vars = { chatId: '8', text: 'Мой адрес', author, images: [{ _id: '3', url: 'https://a', width: 4 }] };
  loggerListener(anEvent('SEND_MESSAGE_ERROR', { vars, error }, 'FATAL'));
  const [data, message] = logged.mock.calls[0]!;
  expect(message).toBe('SEND_MESSAGE_ERROR');
  expect(data.error).toBe(error);
  expect(JSON.parse(JSON.stringify(data.msgData))).toEqual({
    vars: {
      chatId: '8',
      author: { _id: 'CLIENT-1', extUserType: 'CLIENT', client: {} },
      images: [{ _id: '3', width: 4 }],
    },
  });
});

it('tells analytics what was sent, once it is known whose chat it is', () => {
  const events = vi.spyOn(monitoring, 'event').mockClear().mock.calls;
  const current: { current: ChatAnalyticsPayload | undefined } = { current: undefined };
  const hear = createAnalyticsListener(current, 'ORDER');
  const sent = (__typename: string | undefined, images: object[]) =>
    anEvent('SEND_MESSAGE_SUCCESS', {
      vars: { images },
      response: { sendMessage: { message: __typename ? { __typename } : null } },
    });
  hear(sent('TextMessage', []));
  current.current = payload;
  hear(sent('TextMessage', []));
  hear(sent('ImageMessage', [{}]));
  hear(sent(undefined, [])); // the response was lost
  hear(anEvent('MESSAGE_ACTION_HANDLER', { action: { _id: 'ph-act-cl-1', type: 'api' } }));
  hear(anEvent('MESSAGE_ACTION_HANDLER', { action: { _id: 'other', type: 'api' } }));
  current.current = { type: 'adminChat' };
  hear(sent('TextMessage', []));
  expect(events.map(([name]) => name)).toEqual([
    'prep_chat_message_sent',
    'prep_chat_upload_photo_success',
    'prep_chat_message_sent',
    'prep_action_clicked',
  ]);
});

it('tells analytics where the customer has met the specialist', () => {
  const events = vi.spyOn(monitoring, 'event').mockClear().mock.calls;
  const listingAnalyticsInfo = { listingType: 'listing_main', prepPosition: 2, prepsCount: 9 } as const;
  trackPrepChatActionClicked({ ...payload, actionId: 'call', listingAnalyticsInfo });
  expect(events[0]![1]).toEqual({
    prep_id: '1001',
    order_id: '812',
    action_id: 'call',
    prep_has_photo: true,
    prep_reviews_count: 7,
    seamless_z_id: '1',
    seamless_gity_id: 'msk',
    listing_type: 'listing_main',
    listing_prep_position: 2,
    listing_preps_count: 9,
  });
});

it('opens a review by its form, and all photos of a message', async () => {
  const onReviewPress = vi.fn();
  const onGalleryOpen = vi.fn();
  const ref = { current: payload };
  const { world } = openScreen(() => (
    <ChatWidget
      relType="ORDER"
      relValue="812"
      chatId="8121001"
      analyticsPayload={ref}
      onReviewPress={onReviewPress}
      onGalleryOpen={onGalleryOpen}
    />
  ));
  await screen.findByText(/смесители/);
  const [order] = world.orders;
  const photos = ['1', '2', '3'].map((id) => ({ id, path: `/uploads/${id}.png`, width: 4, height: 3 }));
  act(() => {
    changeOrder(world, { id: '812', appointedId: '1001', status: 40 });
    say(world, order!, '1001', { text: '', photos });
    say(world, order!, '1001', offerReview(meet(world, '812', '1001')));
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Открыть фотографию 3 из 3' }));
  expect(onGalleryOpen).toHaveBeenCalledWith(
    photos.map(({ id }) => expect.objectContaining({ id })),
    2,
  );

  fireEvent.click((await screen.findAllByText('Оставить отзыв'))[0]!);
  await waitFor(() => expect(onReviewPress).toHaveBeenCalledWith(expect.stringContaining('/reviews/add')));
});

it('shows a chat with the support as well', async () => {
  const events = vi.spyOn(monitoring, 'event').mockClear().mock.calls;
  const onReviewPress = vi.fn();
  const ref = { current: { type: 'adminChat' } as const };
  const { world } = openScreen(() => (
    <ChatWidget
      relType="INTERCOM"
      relValue="support-1"
      chatId="77"
      analyticsPayload={ref}
      onReviewPress={onReviewPress}
    />
  ));
  changeOrder(world, { id: '812', appointedId: '1001' });
  beginChat(world, {
    id: '77',
    relType: 'INTERCOM',
    relValue: 'support-1',
    customerId: world.customers[0]!.id,
    profileId: 'support',
    isHidden: false,
    messages: [aMessage(offerReview(meet(world, '812', '1001')))],
  });
  fireEvent.click(await screen.findByText('Оставить отзыв'));
  await waitFor(() => expect(onReviewPress).toHaveBeenCalledWith(expect.stringContaining('/reviews/add')));

  fireEvent.change(screen.getByPlaceholderText('Написать сообщение...'), { target: { value: 'Спасибо' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Отправить' }));
  await waitFor(() => expect(events.map(([name]) => name)).toEqual(['admin_chat_message_sent']));
});

/** A screen with a chat about order 812. */
function chatScreen(chatId: string) {
  const ref = { current: undefined };
  return () => <ChatWidget relType="ORDER" relValue="812" chatId={chatId} analyticsPayload={ref} />;
}
/** Opens a screen, and a second one (`above`) on top when `cover` is called. */
function openBoth(below: () => ReactNode, above: () => ReactNode) {
  const app = openScreen(below, {
    others: (Stack) => <Stack.Screen name={SCREENS.ORDER.CHAT} getComponent={() => above} />,
  });
  return {
    ...app,
    cover: () => act(() => app.navigation.dispatch(StackActions.push(SCREENS.ORDER.CHAT))),
    uncover: () => act(() => app.navigation.goBack()),
  };
}

it('still tells of failures after another chat was open above', async () => {
  const { cover, uncover, stand } = openBoth(chatScreen('8121001'), chatScreen('8121002'));
  await screen.findByText(/смесители/);
  cover();
  await screen.findByText(/Какая модель/);
  uncover();
  await waitFor(() => expect(screen.queryByText(/Какая модель/)).toBeNull());
  stand.fault({ operation: 'ChatWidgetSendMessage', kind: 'status', status: 500 });
  fireEvent.change(screen.getByPlaceholderText('Написать сообщение...'), { target: { value: 'Спасибо' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Отправить' }));
  await screen.findByText('Не удалось отправить сообщение');
});

/** Puts the app into the background, or brings it back. */
const showApp = (isShown: boolean) => {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(isShown ? 'visible' : 'hidden');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
};

it.each([
  ['another screen covered the chat', true],
  ['the app was in the background', false],
])('calls no message read that came while %s, until the customer is back', async (_where, isCovered) => {
  beginAtNoon(); // after midnight, a line for the new day would stand above the new messages
  const { cover, uncover, world } = openBoth(chatScreen('8121001'), () => <Text>Профиль</Text>);
  const readers = () => world.chats.find(({ id }) => id === '8121001')!.messages.at(-1)!.readBy;
  await waitFor(() => expect(readers()).toEqual(['CLIENT']));
  if (isCovered) {
    cover();
    await screen.findByText('Профиль');
  } else showApp(false);
  act(() => void say(world, world.orders[0]!, '1001', { text: 'Приеду в пять' }));
  await act(() => new Promise((done) => setTimeout(done, 1500)));
  expect(readers()).toEqual([]);
  if (isCovered) uncover();
  else showApp(true);
  await waitFor(() => expect(readers()).toEqual(['CLIENT']));
});

it('reads new messages of the specialist aloud, each once, while the chat is in sight', async () => {
  const said = vi.spyOn(screenReader, 'say').mock.calls;
  const { cover, uncover, stand, world } = openBoth(chatScreen('8121001'), () => <Text>Профиль</Text>);
  const tell = (text: string) => act(() => void say(world, world.orders[0]!, '1001', { text }));
  const hear = (...texts: string[]) =>
    waitFor(() => expect(said.splice(0)).toEqual(texts.map((text) => [`Сергей Павлович: ${text}`])));
  await screen.findByText(/смесители/);
  tell('Приеду в пять.');
  await hear('Приеду в пять.');

  cover();
  await screen.findByText('Профиль');
  tell('Или в шесть.');
  await act(() => new Promise((done) => setTimeout(done, 300)));
  await hear();
  uncover();
  await hear('Или в шесть.');

  act(stand.cut);
  tell('Вы тут?');
  await hear('Вы тут?');
  fireEvent.change(screen.getByPlaceholderText('Написать сообщение...'), { target: { value: 'Да' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Отправить' }));
  await screen.findByLabelText(/^Вы: Да\. .*не прочитано/);
  await hear();
});

it.each([
  ['on the next visit', undefined],
  ['when they come late', { kind: 'slow', ms: 700 }],
  ['when the connection was lost at first', { kind: 'status', status: 500 }],
] as const)('marks where the new messages begin, also %s', async (_when, fault) => {
  beginAtNoon(); // after midnight, a line for the new day would stand above the new messages
  const { cover, uncover, stand, world } = openBoth(() => <Text>Заказ</Text>, chatScreen('8121001'));
  read(
    world,
    world.chats.find(({ id }) => id === '8121001')!,
    'CLIENT',
  );
  cover();
  await screen.findByText(/смесители/);
  uncover();
  await waitFor(() => expect(screen.queryByText(/смесители/)).toBeNull());
  for (const text of ['Приеду в пять', 'Или в шесть']) say(world, world.orders[0]!, '1001', { text });
  if (fault) stand.fault({ operation: 'ChatWidgetMessengerChatMessages', ...fault });
  cover();
  if (fault?.kind === 'status') {
    await screen.findByText(/Не удалось загрузить чат/);
    act(stand.cut); // the app loads again when it is connected again
  }
  await screen.findByText('Новые сообщения');
});

it('opens nothing when the customer has left the chat before the server allowed it', async () => {
  const onReviewPress = vi.fn();
  const ref = { current: payload };
  const OpenChat = () => (
    <ChatWidget
      relType="ORDER"
      relValue="812"
      chatId="8121001"
      analyticsPayload={ref}
      onReviewPress={onReviewPress}
    />
  );
  const { world, stand, navigation } = openScreen(() => null, {
    others: (Stack) => <Stack.Screen name={SCREENS.ORDER.CHAT} getComponent={() => OpenChat} />,
  });
  act(() => navigation.navigate(SCREENS.ORDER.CHAT, { orderId: '812', chatId: '8121001' }));
  await screen.findByText(/смесители/);
  act(() => {
    changeOrder(world, { id: '812', appointedId: '1001', status: 40 });
    say(world, world.orders[0]!, '1001', offerReview(meet(world, '812', '1001')));
  });
  stand.fault({ operation: 'ChatWidgetCallMessageAction', kind: 'slow', ms: 300 });
  fireEvent.click((await screen.findAllByText('Оставить отзыв'))[0]!);
  act(() => navigation.goBack());
  await new Promise((resolve) => void setTimeout(resolve, 800));
  expect(onReviewPress).not.toHaveBeenCalled();
});
