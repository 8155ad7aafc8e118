import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import * as files from '@platform/files';
import { changeChat } from '../../../../stand/chat/changeChat';
import { aMessage } from '../../../../stand/chat/chats';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import type { Stand } from '../../../../stand/stand';
import { chatProps } from '../../../../tests/inChat';
import { openScreen } from '../../../../tests/openScreen';
import { holdAnswers, type StandOptions } from '../../../../tests/withStand';
import type { ChatEvent } from '../core';
import type { ChatHandles } from '../sender/MessageSender';
import { chatPersister } from '../storage/chatPersister';
import { ChatRoot, type ChatRootProps } from './ChatRoot';

const { chatId, relValue } = chatProps;
afterEach(() => chatPersister.inputText.set(chatId, ''));

function openChat(props: Partial<ChatRootProps> = {}, options?: StandOptions) {
  const events: ChatEvent[] = [];
  const listeners = [(event: ChatEvent) => void events.push(event)];
  const Screen = () => <ChatRoot relValue={relValue} chatId={chatId} listeners={listeners} {...props} />;
  return { ...openScreen(Screen, options), events };
}
const findField = () => screen.findByPlaceholderText<HTMLTextAreaElement>('Написать сообщение...');
const write = async (text: string) => fireEvent.change(await findField(), { target: { value: text } });
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const canSend = () => screen.queryByRole('button', { name: 'Отправить' }) !== null;
const sentTo = (stand: Stand, operation: string) =>
  stand.received.requests.filter((request) => request.operation === operation);

it('sends what was written, and keeps it until it can', async () => {
  await chatPersister.inputText.set(chatId, ' Когда приедете? ');
  const { stand } = openChat();
  const answer = holdAnswers();
  const field = await findField();
  await waitFor(() => expect(field.value).toBe(' Когда приедете? '));
  expect([field.readOnly, canSend()]).toEqual([true, false]);

  answer();
  const button = await screen.findByRole('button', { name: 'Отправить' });
  button.focus();
  fireEvent.click(button);
  expect([field.value, canSend()]).toEqual(['', false]);
  expect(document.activeElement).toBe(field);
  await screen.findByText('Когда приедете?');
  await write('  ');
  expect(canSend()).toBe(false);
  expect(sentTo(stand, 'ChatWidgetSendMessage')).toMatchObject([
    { variables: { text: 'Когда приедете?', chatId } },
  ]);
});

it('sends photos with a text, as many as go together', async () => {
  const aPhoto = (size: number) => ({
    path: `file:///${size}.jpg`,
    mime: 'image/jpeg',
    width: 40,
    height: 30,
    size,
    filename: 'image.jpg',
  });
  const pick = vi.spyOn(files.photos, 'pick');
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockReturnValue();
  const { events, stand } = openChat();
  await screen.findByText(/смесители/);
  const pickPhotos = async (sizes: number[]) => {
    pick.mockResolvedValueOnce(sizes.map(aPhoto));
    fireEvent.click(screen.getByLabelText('Прикрепить фото'));
    fireEvent.click(await screen.findByText('Выбрать фото'));
  };
  const crosses = () => screen.queryAllByLabelText('Убрать файл');
  await pickPhotos([1, 2, 3, 4, 5, 6, 7, 8]);
  await waitFor(() => expect(crosses()).toHaveLength(8));
  expect(pick).toHaveBeenCalledWith(expect.objectContaining({ multiple: true, maxFiles: 10 }));
  await pickPhotos([1, 9, 10]);
  await waitFor(() => expect(crosses()).toHaveLength(9));
  expect(events.at(-1)).toMatchObject({
    type: 'CHAT_SENDER_FILES_REJECTED',
    details: { validationErrors: [{ file: { size: 10 } }] },
  });

  fireEvent.click(crosses()[0]!);
  expect(revoke.mock.calls).toEqual([['file:///1.jpg']]);
  for (const cross of crosses().slice(2)) fireEvent.click(cross);
  vi.stubGlobal('fetch', withFiles(fetch));
  fireEvent.click(screen.getByLabelText('Отправить'));
  expect(crosses()).toEqual([]);
  await waitFor(() => expect(stand.received.uploads).toMatchObject([{ size: 2 }, { size: 3 }]));
});

/** Photos on the simulated phone, whose sizes in bytes are given by their names. */
const withFiles =
  (ask: typeof fetch): typeof fetch =>
  async (address, init) => {
    const size = typeof address === 'string' && /^file:\/\/\/(\d+)/.exec(address)?.[1];
    return size ? new Response('-'.repeat(Number(size))) : ask(address, init);
  };

const loads = ['ChatWidgetMessengerChats', 'ChatWidgetMessengerChatMessages'];
it.each(loads)('begins anew when %s has failed', async (operation) => {
  openChat({}, { faults: [{ operation, kind: 'status', status: 500 }] });
  await screen.findByText('У нас что-то сломалось');
  expect(screen.queryByPlaceholderText('Написать сообщение...')).toBeNull();
  await press('Попробовать ещё раз');
  await screen.findByText(/смесители/);
  await findField();
});

it.each(loads)('begins anew when %s was not answered for 30 seconds', async (operation) => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { stand } = openChat({}, { faults: [{ operation, kind: 'hang' }] });
  await waitFor(() => expect(sentTo(stand, operation)).toHaveLength(1));
  act(() => void vi.advanceTimersByTime(30_000));
  await press('Попробовать ещё раз');
  await screen.findByText(/смесители/);
});

it('tells whether there is anything to read, and whether one can write', async () => {
  const handles: { current: ChatHandles | null } = { current: null };
  const { world } = openChat({ handles });
  await screen.findByText(/смесители/);
  act(() => handles.current!.setText('Добрый день'));
  act(() => changeSpecialist(world, { id: '1001', isBanned: true }));
  await screen.findByText('Чат закрыт');
  expect(screen.queryByPlaceholderText('Написать сообщение...')).toBeNull();

  act(() => changeSpecialist(world, { id: '1001', isBanned: false }));
  expect((await findField()).value).toBe('Добрый день');
  expect(screen.queryByText('Чат закрыт')).toBeNull();
});

it('opens a closed chat where nothing has been read at its beginning', async () => {
  const slowly = { operation: 'ChatWidgetMessengerChatMessages', kind: 'slow', ms: 50 } as const;
  const { world } = openChat({}, { faults: [slowly] });
  const texts = Array.from({ length: 25 }, (_, index) => `Сообщение ${index + 1}.`);
  changeChat(world, { id: chatId, messages: texts.map((text, id) => aMessage({ id: `${id + 1}`, text })) });
  changeSpecialist(world, { id: '1001', isBanned: true });
  await screen.findByText('Сообщение 1.');
  expect(screen.queryByText('Чат закрыт')).toBeNull();
});

it('counts hidden messages as read', async () => {
  const { stand, world } = openChat();
  const { messages } = world.chats.find(({ id }) => id === chatId)!;
  Object.assign(messages[0]!, { isHiddenDeleted: true, readBy: [] });
  const shown = () => sentTo(stand, 'ChatWidgetMessageShown');
  const variables = { shownMessagesIds: [messages[0]!.id] };
  await waitFor(() => expect(shown()).toContainEqual(expect.objectContaining({ variables })));
  expect(screen.queryByText(messages[0]!.text)).toBeNull();
});

it('invites to write the first message', async () => {
  const { world } = openChat(
    {},
    { faults: [{ operation: 'ChatWidgetMessengerChatMessages', kind: 'slow', ms: 50 }] },
  );
  changeChat(world, { id: chatId, messages: [] });
  await screen.findByText('Напишите первое сообщение');
  await write('Здравствуйте');
  await press('Отправить');
  await screen.findByText('Здравствуйте');
  expect(screen.queryByText('Напишите первое сообщение')).toBeNull();
});

it.each([
  ['background', 180_000, 1],
  ['background', 180_001, 2],
  ['inactive', 180_001, 1],
] as const)('after %s for %i ms has loaded messages %i times', async (state, absence, times) => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  const { stand } = openChat();
  await screen.findByText(/смесители/);
  const now = Date.now();
  const turn = (next: AppStateStatus, at: number) => {
    vi.spyOn(Date, 'now').mockReturnValue(at);
    act(() => listeners.forEach((tell) => tell(next)));
  };
  turn(state, now);
  turn('active', now + absence);
  await waitFor(() => expect(sentTo(stand, 'ChatWidgetMessengerChatMessages')).toHaveLength(times));
});

it('survives what it can not draw', async () => {
  const bottomSlot = () => {
    throw new Error('Broken');
  };
  const { events } = openChat({ bottomSlot });
  await screen.findByText('У нас что-то сломалось');
  expect(screen.queryByRole('button')).toBeNull();
  expect(events.filter(({ level }) => level === 'FATAL')).toMatchObject([
    { type: 'CHAT_RENDER_ERROR', details: { component: 'Chat' } },
  ]);
});
