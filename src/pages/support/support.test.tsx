import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { useChatSupportNavigate } from '@entities/support';
import { SCREENS, useChatSupportRouter } from '@libs/navigation';
import { keyValue } from '@platform/storage';
import { addMessage } from '../../../stand/chat/changeChat';
import { openScreen } from '../../../tests/openScreen';
import { untilScreenSettles } from '../../../tests/taps';
import { createSupportStack } from './createSupportStack';

const { MAIN_SCREEN, SUPPORT_CHAT_SCREEN, SUPPORT_DETAIL_SCREEN, SUPPORT_ROOT_SCREEN } = SCREENS.ROOT;
const question = { intercomOrderId: '812', fromSection: 'order_menu' };

beforeEach(async () => {
  await keyValue.clear();
  vi.spyOn(logger, 'error').mockReturnValue();
});

function Main() {
  const askSupport = useChatSupportNavigate(useChatSupportRouter());
  return <button onClick={() => askSupport({ ...question, isChatStackable: false })}>Поддержка</button>;
}

function open(...faults: string[]) {
  const opened = openScreen(Main, { name: MAIN_SCREEN, others: createSupportStack });
  for (const operation of faults) opened.stand.fault({ operation, kind: 'status', status: 500 });
  return opened;
}

it('leads from a question to its answer, and on to the chat in their place', async () => {
  const { navigation, openNames } = open('SupportFAQ');
  act(() => navigation.navigate(SUPPORT_ROOT_SCREEN, { ...question, isChatStackable: false }));
  fireEvent.click(await screen.findByRole('button', { name: /Попробовать/ }));
  await untilScreenSettles();
  fireEvent.click(await screen.findByText('Специалист просит предоплату'));
  await screen.findByText(/возьмите расписку/);
  expect(openNames()).toEqual([MAIN_SCREEN, SUPPORT_ROOT_SCREEN, SUPPORT_DETAIL_SCREEN]);
  await untilScreenSettles();
  fireEvent.click(screen.getAllByRole('button', { name: 'Написать в поддержку' }).at(-1)!);
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, SUPPORT_CHAT_SCREEN]));
});

it('dials the call centre of the city by its digits: iPhones open no address with spaces', async () => {
  const dial = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { navigation } = open();
  act(() =>
    navigation.navigate(SUPPORT_ROOT_SCREEN, {
      ...question,
      fromSection: 'side_menu',
      isChatStackable: false,
    }),
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Позвонить' }));
  expect(dial).toHaveBeenCalledWith('tel:+74950000000');
});

it.each<[string, (button: HTMLElement) => void]>([
  ['when asked to', (button) => fireEvent.click(button)],
  ['when the network is back', () => window.dispatchEvent(new Event('online'))],
])('begins one chat with the support, after a failure %s', async (_when, tryAgain) => {
  const { navigation, stand } = open('CreateIntercomContainer');
  act(() => navigation.navigate(SUPPORT_CHAT_SCREEN, question));
  tryAgain(await screen.findByRole('button', { name: 'Попробовать еще раз' }));
  await screen.findByText(/Напишите, что случилось/);
  const begun = stand.received.requests.filter(({ operation }) => operation === 'CreateIntercomContainer');
  expect(begun).toHaveLength(2);
  expect(await keyValue.get('support_chat_data')).toContain('INTERCOM');

  fireEvent.change(screen.getByPlaceholderText('Написать сообщение...'), { target: { value: 'Помогите' } });
  fireEvent.click(await screen.findByRole('button', { name: 'Отправить' }));
  const sent = () =>
    stand.received.requests.find(({ operation }) => operation === 'ChatWidgetSendMessage')?.variables;
  await waitFor(() => expect(sent()).toMatchObject({ text: 'Помогите', intercomOrderId: '812' }));
});

it('leads whoever has written to the support back to the chat', async () => {
  const { navigation, openNames, world } = open();
  const ask = () => fireEvent.click(screen.getByText('Поддержка'));
  ask();
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, SUPPORT_ROOT_SCREEN]));
  act(() => navigation.navigate(SUPPORT_CHAT_SCREEN, question));
  await screen.findByText(/Напишите, что случилось/);
  const chat = world.chats.find(({ relType }) => relType === 'INTERCOM')!;
  act(() => void addMessage(world, chat, { author: 'CLIENT', text: 'Помогите' }));
  act(() => navigation.navigate(MAIN_SCREEN));
  await untilScreenSettles();
  ask();
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, SUPPORT_CHAT_SCREEN]));
});
