import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Linking, TextInput } from 'react-native';
import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { type ChatEvent, eventReporter, type MessageAction, type WidgetMessage } from '../core';
import { aLongChat, aMessage, anImage, bot, customer, specialist } from './chatSamples';
import { CHAT_LIST_SCROLL_VIEW_LOCATOR } from './MessageList';
import { MessagesReadObserver, useMessagesReadObserverContext } from './MessagesReadObserver';
import { SampleChat } from './SampleChat';

afterEach(() => eventReporter.reset());

const action = (_id: string, fields: Partial<MessageAction> = {}) =>
  ({ _id, type: 'api', label: null, uiStyle: null, ...fields }) as MessageAction;

it('draws no more than a screen needs before a long chat can be read', async () => {
  const drawn = vi.fn(() => true);
  const options = { layout: { displayTimePredicate: drawn } };
  render(<SampleChat messages={aLongChat(10_000)} options={options} />, { wrapper: ThemeProvider });
  await screen.findByText(/^10000\. /);
  expect(drawn.mock.calls.length).toBeLessThan(31);
});

it('runs the actions of links and buttons, and opens all other links', async () => {
  const open = vi.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const events: ChatEvent[] = [];
  eventReporter.addListeners([(event) => void events.push(event)]);
  const onMessageAction = vi.fn();
  const [accept, refuse] = [action('1', { label: 'Согласен' }), action('2')];
  const html =
    '<p><a data-action-id="1">Да</a> или <a data-action-id="9" href="https://velto.example/no">нет</a></p>';
  const message = aMessage({ author: bot, html, actions: [accept], buttons: [refuse] });
  const plain = aMessage({
    _id: '2',
    text: 'https://velto.example/yes',
    buttons: [action('3', { label: 'Скрыта' })],
  });
  render(<SampleChat messages={[message, plain]} context={{ onMessageAction }} />, {
    wrapper: ThemeProvider,
  });

  fireEvent.click(await screen.findByText('Согласен'));
  fireEvent.click(screen.getByText('Неизвестная кнопка'));
  expect(onMessageAction.mock.calls.map(([pressed, messageId]) => [pressed, messageId])).toEqual([
    [accept, '1'],
    [refuse, '1'],
  ]);
  expect(screen.queryByText('Скрыта')).toBeNull();

  fireEvent.click(await screen.findByText('нет'));
  open.mockRejectedValueOnce(new Error('No browser'));
  fireEvent.click(screen.getByText('https://velto.example/yes'));
  expect(open.mock.calls).toEqual([['https://velto.example/no'], ['https://velto.example/yes']]);
  await waitFor(() =>
    expect(events).toMatchObject([
      { type: 'MESSAGE_ACTION_UNMATCHED', level: 'WARN', details: { actionId: '9', messageId: '1' } },
      { type: 'MESSAGE_LINK_HANDLER_ERROR', level: 'ERROR', details: { messageId: '2' } },
    ]),
  );
});

it('opens photos, and of pictures in texts only those of the server', async () => {
  const onMessageImage = vi.fn();
  const html = '<a href="https://a.example/large"><img src="//a.example/small" alt="План"></a>';
  const messages = [
    aMessage({ _id: '1', images: [anImage('https://a.example/photo', 3, 4)] }),
    aMessage({ _id: '2', html, author: bot }),
    aMessage({ _id: '3', html, author: specialist }),
  ];
  render(<SampleChat messages={messages} context={{ onMessageImage }} />, { wrapper: ThemeProvider });
  fireEvent.click(await screen.findByLabelText('Открыть фотографию'));
  fireEvent.click(screen.getByRole('button', { name: 'План' }));
  expect(onMessageImage.mock.calls.map(([{ url }, { _id }]) => [url, _id])).toEqual([
    ['https://a.example/photo', '1'],
    ['https://a.example/large', '2'],
  ]);
});

it('tells twice a second which messages of others have come into sight', () => {
  vi.useFakeTimers();
  const onMessagesShown = vi.fn();
  const { result } = renderHook(useMessagesReadObserverContext, {
    wrapper: ({ children }) => (
      <MessagesReadObserver onMessagesShown={onMessagesShown}>{children}</MessagesReadObserver>
    ),
  });
  const see = (...messages: WidgetMessage[]) =>
    result.current.onViewableItemsChanged({ changed: messages.map((item) => ({ item })) });
  const unread = (_id: string, author = specialist) => aMessage({ _id, author, isUnread: true });
  see(aMessage({ _id: '1' }), unread('2', customer));
  vi.advanceTimersByTime(1000);
  expect(onMessagesShown).not.toHaveBeenCalled();
  see(unread('3'), unread('4', bot));
  vi.advanceTimersByTime(450);
  see(unread('5'));
  vi.advanceTimersByTime(50);
  see(unread('6'));
  vi.advanceTimersByTime(500);
  expect(onMessagesShown.mock.calls).toEqual([[['3', '4', '5']], [['6']]]);
});

it('names the days anew in a chat that stays open overnight', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-05T20:00:00') });
  onTestFinished(() => void vi.useRealTimers());
  const messages = [aMessage({ _id: '1', dateCreated: '2027-03-05T19:00:00' })];
  const { rerender } = render(<SampleChat messages={messages} />, { wrapper: ThemeProvider });
  await screen.findByText('Сегодня');

  vi.setSystemTime(new Date('2027-03-06T08:00:00'));
  fireEvent(document, new Event('visibilitychange')); // the customer returns to the app
  await screen.findByText('Вчера');
  expect(screen.queryByText('Сегодня')).toBeNull();

  vi.setSystemTime(new Date('2027-03-07T00:01:00'));
  rerender(
    <SampleChat messages={[...messages, aMessage({ _id: '2', dateCreated: '2027-03-07T00:00:00' })]} />,
  );
  await screen.findByText('Сегодня');
  expect(screen.queryByText('Вчера')).toBeNull();
});

it('numbers the entries of lists that are numbered', async () => {
  const html =
    '<ul><li>Кран</li></ul><ol><li>Снять</li> <li>Поставить</li></ol><ol start="3"><li>Проверить</li></ol>';
  render(<SampleChat messages={[aMessage({ author: bot, html })]} />, { wrapper: ThemeProvider });
  const markers = ['Кран', 'Снять', 'Поставить', 'Проверить'].map(
    (text) => screen.getByText(text).parentElement?.previousSibling?.textContent,
  );
  expect(markers).toEqual(['•', '1.', '2.', '3.']);
});

it('leaves the keyboard open when a new message scrolls the list in a browser', async () => {
  render(
    <>
      <SampleChat messages={[aMessage({})]} />
      <TextInput aria-label="Сообщение" />
    </>,
    { wrapper: ThemeProvider },
  );
  const field = screen.getByRole('textbox');
  act(() => field.focus());
  fireEvent.scroll(screen.getByTestId(CHAT_LIST_SCROLL_VIEW_LOCATOR));
  expect(document.activeElement).toBe(field);
});
