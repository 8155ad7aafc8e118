import { act, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { say } from '../../../../stand/chat/changeChat';
import { changeOrder } from '../../../../stand/order/changeOrder';
import type { Order } from '../../../../stand/order/orders';
import { openScreen } from '../../../../tests/openScreen';
import { OrderProfileStatus } from './OrderProfileStatus';
import { StatusInOrder } from './StatusInOrder';

const orderId = '812';
/** A specialist who isn't involved in the order yet. */
const profileId = '1020';

function open(order: Partial<Order> = {}, params: { orderId?: string } = { orderId }) {
  const Status = () => (
    <StatusInOrder>
      <OrderProfileStatus />
    </StatusInOrder>
  );
  const server = openScreen(Status, { name: SCREENS.PROFILE.MAIN, params: { profileId, ...params } });
  Object.assign(server.world.orders[0]!, { invitations: [], ...order });
  const asked = (name: string) =>
    server.stand.received.requests.filter(({ operation }) => operation === name).length;
  return { ...server, asked };
}
const sent = { profileId, sentAt: 0, viewedAt: null, isByServer: true };

it('follows what a specialist does with the order', async () => {
  const { stand, world } = open({ invitations: [sent] });
  const tells = async (text: string, change: () => void) => {
    await act(async () => change());
    await screen.findByText(text);
  };
  await screen.findByText('Получил ваш заказ');
  const person = { extUserId: profileId, userType: 'PROFILE', orderId: Number(orderId) };
  await tells('Изучает ваш заказ', () => stand.push('MSG_VIEWING_ORDER', person));
  await tells('Печатает сообщение', () =>
    stand.push('MSG_IS_WRITING_TO_ZAYAVKA', { ...person, isWriting: true }),
  );
  const order = world.orders[0]!;
  await tells('Прислал вам предложение', () => void say(world, order, profileId, { text: 'Могу завтра' }));
  await tells('Вы предложили заказ', () => void changeOrder(world, { id: orderId, chosenIds: [profileId] }));
  await tells('Не готов выполнить', () => void changeOrder(world, { id: orderId, refusedIds: [profileId] }));
});

it('says nothing of a specialist who has not heard of the order, though they are online', async () => {
  const { asked } = open();
  await waitFor(() => expect(asked('SimpleProfileWithOrderFields')).toBe(1));
  await act(async () => {});
  expect(document.body.textContent).toBe('');
});
