import { tell, type World } from '../world';
import type { Specialist } from './specialists';

/** Changes a specialist, and notifies the customers who see them in an order or a chat. */
export function changeSpecialist(
  world: World,
  { id, ...changes }: Pick<Specialist, 'id'> & Partial<Specialist>,
): void {
  const specialist = world.specialists.find((each) => each.id === id)!;
  const before = { ...specialist };
  Object.assign(specialist, changes);
  const chats = world.chats.filter(({ profileId }) => profileId === id);
  if (specialist.isOnline !== before.isOnline)
    for (const customerId of new Set(chats.map((chat) => chat.customerId)))
      tell(world, customerId, 'MSG_USER_STATUS_CHANGED', {
        extUserId: id,
        status: specialist.isOnline ? 'ONLINE' : 'OFFLINE',
      });
  if (specialist.isBanned === before.isBanned) return;
  for (const chat of chats) world.events.emit('chatsChanged', [chat], 'MSG_MESSENGER_CHATS_STATE_CHANGED');
  for (const order of world.orders) {
    if (order.appointedId === id) world.events.emit('orderChanged', order, ['MSG_ORDER_STATUS_CHANGED']);
    if (order.invitations.some(({ profileId }) => profileId === id))
      world.events.emit('orderChanged', order, ['MSG_ORDER_VEER_CHANGED']);
  }
}
