import type { ServerEvent } from '@contract/inputs.generated';
import { say } from '../chat/changeChat';
import { chatsOf, countBy, findChat } from '../chat/chats';
import { wordsOf } from '../chat/words';
import { reviewFor } from '../review/reviews';
import type { World } from '../world';
import { chosenFor, isOpen, type Order, viewsOf } from './orders';

type Facts = (order: Order) => unknown[];

/** Each event is sent when one of its values has changed. */
const facts = {
  MSG_ORDER_STATUS_CHANGED: ({ status, appointedId, repliedIds }: Order) => [
    status,
    appointedId,
    repliedIds.length > 0,
  ],
  MSG_ORDER_TOBO_CHANGED: ({ isPublished }: Order) => [isPublished],
  MSG_ORDER_VEER_CHANGED: (order: Order) => [
    order.invitations.length,
    order.repliedIds,
    order.refusedIds,
    chosenFor(order),
  ],
  MSG_ORDER_PREP_BO_VIEWS_CHANGED: (order: Order) => [viewsOf(order)],
  MSG_ORDER_OMC_CHANGED: (order: Order) => [
    order.status,
    order.isPublished,
    order.boostedAt,
    order.boostTime,
    order.repliedIds.length > 0,
    viewsOf(order),
  ],
} satisfies Partial<Record<ServerEvent, Facts>>;

/** These determine what the customer can do in the order's chats. */
const chatFacts: Facts = ({ status, appointedId, chosenIds, refusedIds, repliedIds }) => [
  status,
  appointedId,
  chosenIds,
  refusedIds,
  repliedIds,
];

/** Changes an order and notifies everything that shows it, including its chats. */
export function changeOrder(world: World, { id, ...changes }: Pick<Order, 'id'> & Partial<Order>): Order {
  const order = world.orders.find((each) => each.id === id);
  if (!order) throw new Error(`No order ${id}`);
  const before = { ...order };
  Object.assign(order, changes);
  order.wasPublished ||= order.isPublished;
  // An order with a chosen specialist is no longer open, and an open one has no specialist.
  if (changes.status === undefined && order.appointedId !== before.appointedId)
    order.status = order.appointedId ? 20 : 10;
  if (isOpen(order)) order.appointedId = null;
  if (order.status === 60 && !world.reviews.some(({ orderId }) => orderId === id))
    world.reviews.unshift(...reviewFor(order, world.clock.now()));

  for (const specialist of world.specialists.filter(({ id: profileId }) =>
    order.repliedIds.includes(profileId),
  )) {
    const chat = findChat(world.chats, order, specialist.id);
    if (!chat || countBy('PROFILE', chat) === 0)
      say(world, order, specialist.id, { text: wordsOf('offer', specialist, order) });
  }

  const hasNew = (factsOf: Facts) => JSON.stringify(factsOf(order)) !== JSON.stringify(factsOf(before));
  const events = (Object.keys(facts) as (keyof typeof facts)[]).filter((event) => hasNew(facts[event]));
  if (events.length > 0) world.events.emit('orderChanged', order, events);
  if (hasNew(chatFacts))
    world.events.emit('chatsChanged', chatsOf(order, world.chats), 'MSG_MESSENGER_CHATS_STATUSES_CHANGED');
  return order;
}
