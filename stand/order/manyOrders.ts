import { times } from '../dates';
import type { Specialist } from '../profile/specialists';
import { trades } from '../profile/trades';
import { anOrder, type Order, seen } from './orders';

/** Every state an order can be in. */
const statesAt = (now: number): Partial<Order>[] => [
  { repliedIds: ['1001', '1003', '1004'] },
  {},
  { isPublished: false, wasPublished: true },
  { isPublished: false, chosenIds: ['1003'] },
  { boostedAt: now, repliedIds: ['1002'] },
  { status: 20, appointedId: '1002', repliedIds: ['1002', '1004'] },
  { status: 30, appointedId: '1003', repliedIds: ['1003'] },
  { status: 40, appointedId: '1001', repliedIds: ['1001', '1002'] },
  { status: 60, appointedId: '1004', repliedIds: ['1004'] },
  { status: 90, isPublished: false, wasPublished: true },
];

/**
 * Three orders in each state, for all types of services. The newest ten show each state once. The others are up to
 * five years old.
 */
export function makeManyOrders(specialists: Specialist[], now: number): Order[] {
  const states = statesAt(now);
  const services = Object.values(trades).flatMap((trade) => trade.services.slice(0, 2));
  return Array.from({ length: 3 * states.length }, (_, index) => {
    const service = services[index % services.length]!;
    const order = anOrder({
      id: `${800 - index}`,
      title: service.name,
      serviceId: service.id,
      madeAt: now - (9 * index + 1) * times.hour - Math.max(0, index - 9) * 90 * times.day,
      ...states[index % states.length],
    });
    return order.wasPublished ? seen(order, 3 * index + 4, specialists) : order;
  });
}
