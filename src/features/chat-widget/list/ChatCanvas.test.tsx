import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, it } from 'vitest';
import { openScreen } from '../../../../tests/openScreen';
import {
  type ChatProps,
  useChatQuery,
  useEnrichedMessages,
  useMessagesQuery,
  useSendMessageMutation,
} from '../core';
import { useOptions } from '../options/useOptions';
import { Providers } from '../Providers';
import { ChatCanvas } from './ChatCanvas';
import { aMessage } from './chatSamples';
import { CHAT_LIST_SCROLL_VIEW_LOCATOR } from './MessageList';
import { withEarlierUnread } from './shownIds';

const chatProps: ChatProps = { relType: 'ORDER', relValue: '812', chatId: '8121001' };
const sender: { send?: (text: string) => void } = {};

function Chat() {
  const { behaviour } = useOptions();
  const { data: chat } = useChatQuery(chatProps);
  const { data } = useMessagesQuery(chatProps, behaviour);
  const { mutate } = useSendMessageMutation(chatProps);
  const messages = useEnrichedMessages(data?.pages, chat?.currentUser, behaviour);
  useEffect(() => {
    sender.send = (text) => chat && mutate({ chatId: chatProps.chatId, text, author: chat.currentUser });
  });
  if (!chat || messages.length === 0) return null;
  return <ChatCanvas chatProps={chatProps} messages={messages} currentUser={chat.currentUser} />;
}

const ChatScreen = () => (
  <Providers>
    <Chat />
  </Providers>
);

it('shows a message that could not be sent, and sends it again or forgets it', async () => {
  const fault = { operation: 'ChatWidgetSendMessage', kind: 'status', status: 500, times: 2 } as const;
  const { stand, navigation } = openScreen(ChatScreen, { faults: [fault] });
  await screen.findByTestId(CHAT_LIST_SCROLL_VIEW_LOCATOR);
  const openSheet = async () => fireEvent.click(await screen.findByLabelText('Отправить снова или отменить'));
  const choose = async (text: string) => {
    await openSheet();
    fireEvent.click(await screen.findByText(text));
    await waitFor(() => expect(screen.queryByLabelText('Отправить снова или отменить')).toBeNull());
  };
  act(() => sender.send?.('Забудьте'));
  await openSheet();
  await screen.findByText('Отменить отправку');
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryByText('Отменить отправку')).toBeNull());
  await choose('Отменить отправку');
  expect(screen.queryByText('Забудьте')).toBeNull();

  act(() => sender.send?.('Приезжайте к шести'));
  await choose('Отправить снова');
  await waitFor(() => expect(screen.queryByLabelText('Загрузка')).toBeNull());
  expect(screen.getAllByText('Приезжайте к шести')).toHaveLength(1);
  const sent = stand.received.requests.filter(({ operation }) => operation === 'ChatWidgetSendMessage');
  expect(sent).toHaveLength(3);
});

it.each([
  [
    ['1000000', '999999'],
    ['999999', '1000000', '7'],
  ],
  [['5'], ['5']],
])('counts what stands above %j as read, too', (shown, read) => {
  const messages = [
    aMessage({ _id: '7', isUnread: true }),
    aMessage({ _id: '8' }),
    aMessage({ _id: '999999', isUnread: true }),
    aMessage({ _id: '1000000', isUnread: true }),
  ];
  expect(withEarlierUnread(shown, messages)).toEqual(read);
});
