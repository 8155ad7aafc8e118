import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { hideToast } from '@libs/uikit-rn';
import {
  ActionCallSpec,
  ActionCancelChosenSpec,
  ActionChooseSpec,
  ActionLeaveReview,
  ActionSendMessage,
} from '..';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { openScreen } from '../../../../tests/openScreen';

const orderId = '812';
const chatId = '8121001';
const open = (menu: ReactNode) => openScreen(() => menu);
/** A row handles a tap slightly later, when it may already be disabled. */
const tapTwice = async (text: string) => {
  const row = await screen.findByText(text);
  fireEvent.click(row);
  fireEvent.click(row);
};

it('chooses a specialist once, and lets the customer undo it', async () => {
  const onPress = vi.fn();
  const { stand, world } = open(
    <ActionChooseSpec orderId={orderId} chatId={chatId} profileName="Сергей" onPress={onPress} />,
  );
  await tapTwice('Выбрать этого специалиста');
  await screen.findByText('Сергей выполнит ваш заказ');
  expect(onPress).toHaveBeenCalledOnce();
  expect(stand.received.requests.filter(({ operation }) => operation === 'ChatAction')).toHaveLength(1);
  expect(world.orders[0]!.appointedId).toBe('1001');

  await tapTwice('Отменить');
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());
  await waitFor(() => expect(screen.queryByText('Сергей выполнит ваш заказ')).toBeNull());
  expect(stand.received.requests.filter(({ operation }) => operation === 'ChatAction')).toHaveLength(2);
  // If the specialist is chosen elsewhere, this row must not announce it.
  await act(async () => void changeOrder(world, { id: orderId, appointedId: '1001' }));
  await waitFor(() => expect(screen.queryByText('Выбрать этого специалиста')).toBeNull());
  expect(screen.queryByText('Сергей выполнит ваш заказ')).toBeNull();
});

it('offers to undo a choice although its menu has closed', async () => {
  const { world } = openScreen(function Menu() {
    const [isOpen, setIsOpen] = useState(true);
    const row = { orderId, chatId, profileName: 'Сергей', onPress: () => setIsOpen(false) };
    return isOpen && <ActionChooseSpec {...row} />;
  });
  fireEvent.click(await screen.findByText('Выбрать этого специалиста'));
  await screen.findByText('Сергей выполнит ваш заказ');
  fireEvent.click(screen.getByText('Отменить'));
  await waitFor(() => expect(world.orders[0]!.appointedId).toBeNull());
});

it('says so if a specialist could not be chosen or dropped, or the choice not undone', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, world } = open(
    <>
      <ActionChooseSpec orderId={orderId} chatId={chatId} profileName="Сергей" />
      <ActionCancelChosenSpec orderId={orderId} chatId={chatId} />
    </>,
  );
  const failAt = async (text: string) => {
    const button = await screen.findByText(text);
    stand.fault({ operation: 'ChatAction', kind: 'status', status: 500 });
    fireEvent.click(button);
    await screen.findByText(/^Что-то пошло не так/);
    act(hideToast);
    await waitFor(() => expect(screen.queryByText(/^Что-то пошло не так/)).toBeNull());
  };
  await failAt('Выбрать этого специалиста');
  fireEvent.click(screen.getByText('Выбрать этого специалиста'));
  await failAt('Отменить');
  await failAt('Выбрать другого специалиста');
  expect(world.orders[0]!.appointedId).toBe('1001');
});

it('offers only what the chat allows', async () => {
  const onPress = vi.fn();
  const { world } = open(
    <>
      <ActionCancelChosenSpec orderId={orderId} chatId={chatId} profileModel="COMPANY" />
      <ActionLeaveReview orderId={orderId} chatId={chatId} onPress={onPress} />
      <ActionChooseSpec orderId={orderId} chatId={chatId} profileModel="COMPANY" />
    </>,
  );
  await screen.findByText('Выбрать эту компанию');
  expect(screen.queryByText('Оставить отзыв')).toBeNull();
  expect(screen.queryByText('Выбрать другую компанию')).toBeNull();

  await act(async () => void changeOrder(world, { id: orderId, appointedId: '1001' }));
  await tapTwice('Выбрать другую компанию');
  await screen.findByText('Теперь вы можете выбрать другого специалиста');

  await act(async () => void changeOrder(world, { id: orderId, appointedId: '1001', status: 40 }));
  fireEvent.click(await screen.findByText('Оставить отзыв'));
  await waitFor(() => expect(onPress).toHaveBeenCalledWith(expect.stringContaining('/reviews/add')));
});

it.each([
  ['makes one chat for the first message', false, ['8121020']],
  ['tells that no chat could be made', true, []],
])('%s', async (_what, isBroken, opened) => {
  const onPress = vi.fn();
  const { stand } = open(<ActionSendMessage orderId={orderId} profileId="1020" onPress={onPress} />);
  vi.spyOn(logger, 'error').mockReturnValue();
  if (isBroken) stand.fault({ operation: 'JoinProfileToMsngr', kind: 'status', status: 500 });
  await tapTwice('Написать специалисту');
  if (isBroken) await screen.findByText('Что-то пошло не так');
  await waitFor(() => expect(onPress.mock.calls.flat()).toEqual(opened));
  expect(stand.received.requests.filter(({ operation }) => operation === 'JoinProfileToMsngr')).toHaveLength(
    1,
  );
});

it('calls a number as it was written', async () => {
  const openUrl = vi.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No dialler'));
  open(<ActionCallSpec phone="+7 (916) 123-45-67" />);
  fireEvent.click(await screen.findByText('Позвонить специалисту'));
  await screen.findByText('Не удалось позвонить по номеру');
  expect(openUrl).toHaveBeenCalledWith('tel:+79161234567');
});
