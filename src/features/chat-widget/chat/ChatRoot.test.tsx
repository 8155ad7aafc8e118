import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AppState } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { photos } from '@platform/files';
import { changeChat } from '../../../../stand/chat/changeChat';
import { changeSpecialist } from '../../../../stand/profile/changeSpecialist';
import { chatProps } from '../../../../tests/inChat';
import { openScreen } from '../../../../tests/openScreen';
import type { ChatEvent } from '../events/chatEvents';
import { chatPersister } from '../storage/chatPersister';
import { ChatRoot, type ChatRootProps } from './ChatRoot';

afterEach(() => chatPersister.inputText.set(chatProps.chatId, ''));

function openChat(props: Partial<ChatRootProps> = {}, options: Parameters<typeof openScreen>[1] = {}) {
  const { relValue, chatId } = chatProps;
  return openScreen(() => <ChatRoot relValue={relValue} chatId={chatId} {...props} />, options);
}
const field = () => screen.findByPlaceholderText<HTMLTextAreaElement>('Написать сообщение...');
const write = async (text: string) => fireEvent.change(await field(), { target: { value: text } });
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

it('sends what was written, once', async () => {
  const { stand } = openChat();
  await screen.findByText(/картридж|Добрый|Здравствуйте/);
  await write('  ');
  expect(screen.queryByRole('button', { name: 'Отправить' })).toBeNull();
  await write(' Когда приедете? ');
  await press('Отправить');
  await screen.findByText('Когда приедете?');
  expect((await field()).value).toBe('');
  const sent = stand.received.requests.filter(({ operation }) => operation === 'ChatWidgetSendMessage');
  expect(sent).toMatchObject([{ variables: { text: 'Когда приедете?', chatId: chatProps.chatId } }]);
});
