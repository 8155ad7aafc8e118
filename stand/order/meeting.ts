import type { Specialist } from '../profile/specialists';
import type { World } from '../world';
import { isOpen, type Order } from './orders';

/** A specialist and an order they are involved in. */
export type Meeting = { world: World; order: Order; specialist: Specialist };

export function meet(world: World, orderId: string, profileId: string): Meeting {
  const order = world.orders.find(({ id }) => id === orderId);
  const specialist = world.specialists.find(({ id }) => id === profileId);
  if (!order || !specialist) throw new Error(`No order ${orderId}, or no specialist ${profileId}`);
  return { world, order, specialist };
}

export const isAppointed = ({ order, specialist }: Meeting) => order.appointedId === specialist.id;
export const isOffered = ({ order, specialist }: Meeting) => order.chosenIds.includes(specialist.id);
export const hasReplied = ({ order, specialist }: Meeting) => order.repliedIds.includes(specialist.id);

/** Whether this specialist can still get the order. */
export const isToHave = ({ order, specialist }: Meeting) =>
  isOpen(order) && !specialist.isBanned && !order.refusedIds.includes(specialist.id);
