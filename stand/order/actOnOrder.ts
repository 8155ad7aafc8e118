// What customers do with their orders, and how specialists react. This follows the world's clock, and is always the
// same for the same order.
import { chance } from '../chance';
import { inSeconds, write } from '../chat/specialistWrites';
import { times } from '../dates';
import { changeSpecialist } from '../profile/changeSpecialist';
import { tell, type World } from '../world';
import { changeOrder } from './changeOrder';
import { isAppointed, isOffered, isToHave, meet, type Meeting } from './meeting';
import { anOrder, boostEndsIn, type Order, suitableFor } from './orders';

/** The number of specialists to whom the server sends an order automatically. */
const invitedCount = 12;
const workTime = times.minute;
/**
 * For orders that run by themselves: when the customer chooses a specialist, and how long after the job they write
 * a review.
 */
const ownPace = { choice: 90 * times.second, review: 15 * times.second };

const isSeen = (meeting: Meeting) => isToHave(meeting) && (meeting.order.isPublished || isOffered(meeting));

const offer = (meeting: Meeting) => write(meeting, 'offer', isSeen);

/** What the first specialists to view an order do next, one after another. All others only look. */
const deeds: ((meeting: Meeting) => void)[] = [
  offer,
  (meeting) => write(meeting, 'question', isSeen),
  () => {},
  (meeting) => {
    offer(meeting);
    inSeconds(meeting, 40, () =>
      changeSpecialist(meeting.world, { id: meeting.specialist.id, isBanned: true }),
    );
  },
  ({ order, specialist, world }) =>
    changeOrder(world, { id: order.id, refusedIds: [...order.refusedIds, specialist.id] }),
  (meeting) => {
    offer(meeting);
    inSeconds(meeting, 40, () =>
      changeSpecialist(meeting.world, { id: meeting.specialist.id, isOnline: false }),
    );
  },
];

function look({ order, specialist: { id }, world }: Meeting) {
  changeSpecialist(world, { id, isOnline: true });
  tell(world, order.customerId, 'MSG_VIEWING_ORDER', {
    orderId: order.id,
    extUserId: id,
    userType: 'PROFILE',
  });
  const viewedAt = world.clock.now();
  const invitations = order.invitations.map((invitation) =>
    invitation.profileId === id ? { ...invitation, viewedAt } : invitation,
  );
  changeOrder(world, { id: order.id, invitations });
}

/** Sends the order to specialists, who look at it one after another. */
function invite(world: World, order: Order, ids: string[], isByServer: boolean) {
  const sentAt = world.clock.now();
  const invitations = ids
    .filter((id) => !order.invitations.some(({ profileId }) => profileId === id))
    .map((profileId) => ({ profileId, sentAt, viewedAt: null, isByServer }));
  changeOrder(world, { id: order.id, invitations: [...order.invitations, ...invitations] });
  for (const [index, { profileId }] of invitations.entries()) {
    const meeting = meet(world, order.id, profileId);
    inSeconds(meeting, 3 + 8 * index + 4 * chance(order.id, profileId, 'looks'), () => {
      if (!isSeen(meeting)) return;
      look(meeting);
      deeds[index]?.(meeting);
    });
  }
}

function work(meeting: Meeting) {
  const { order, world } = meeting;
  write(meeting, 'thanks', isAppointed);
  /** Moves the order on to this status, unless it is already there or the specialist has lost it. */
  const reach = (status: number) => {
    const isFurther = isAppointed(meeting) && order.status < status;
    if (isFurther) changeOrder(world, { id: order.id, status });
    return isFurther;
  };
  world.clock.after(workTime / 2, () => reach(30));
  world.clock.after(workTime, () => {
    if (reach(40)) write(meeting, 'done', isAppointed);
  });
  if (order.runsItself) world.clock.after(workTime + ownPace.review, () => reach(60));
}

/** Chooses the first specialist who has replied and is still available. */
function choose(world: World, order: Order) {
  const appointedId = order.repliedIds.find((id) => isToHave(meet(world, order.id, id)));
  if (appointedId) actOnOrder(world, { id: order.id, appointedId });
}

/** Changes an order as its customer would, and lets specialists react. */
export function actOnOrder(world: World, changes: Pick<Order, 'id'> & Partial<Order>): Order {
  const before = { ...world.orders.find(({ id }) => id === changes.id) };
  const order = changeOrder(world, changes);
  const { appointedId, boostedAt, boostTime, chosenIds, id } = order;

  const chosen = chosenIds.filter((each) => !before.chosenIds?.includes(each));
  if (chosen.length > 0) invite(world, order, chosen, false);
  if (order.isPublished && !before.wasPublished)
    // The server takes a moment to find them.
    world.clock.after(times.second, () => {
      const suitable = suitableFor(order, world.specialists).slice(0, invitedCount);
      invite(
        world,
        order,
        suitable.map((specialist) => specialist.id),
        true,
      );
    });
  if (order.runsItself && !before.runsItself) world.clock.after(ownPace.choice, () => choose(world, order));
  if (appointedId !== before.appointedId) {
    if (before.appointedId)
      write(meet(world, id, before.appointedId), 'regret', (meeting) => !isAppointed(meeting));
    if (appointedId) work(meet(world, id, appointedId));
  }
  if (boostedAt && boostTime && (boostedAt !== before.boostedAt || boostTime !== before.boostTime))
    world.clock.after(boostEndsIn(order, world.clock.now()), () => {
      if (boostEndsIn(order, world.clock.now()) === 0) changeOrder(world, { id, boostedAt: null });
    });
  return order;
}

/** Adds an order for the world's customer. Specialists can see it, unless the fields say otherwise. */
export function publishOrder(world: World, fields: Partial<Order> = {}): Order {
  const { clock, customers, nextId, orders } = world;
  const order = anOrder({
    id: nextId(),
    customerId: customers[0]?.id,
    cityId: customers[0]?.cityId ?? 'msk',
    madeAt: clock.now(),
    isPublished: false,
  });
  orders.unshift(order);
  return actOnOrder(world, { isPublished: true, ...fields, id: order.id });
}
