// What specialists do about orders. They go by the world's clock, and the same order always meets the same luck.
import { chance } from '../chance';
import { read, say } from '../chat/changeChat';
import { type Chat, chatsOf, countBy } from '../chat/chats';
import { type Occasion, wordsOf } from '../chat/words';
import { times } from '../dates';
import { changeSpecialist } from '../profile/changeSpecialist';
import type { Specialist } from '../profile/specialists';
import { tell, type World } from '../world';
import { changeOrder } from './changeOrder';
import { boostTime } from './managementCenter';
import { anOrder, isOpen, type Order, suitableFor } from './orders';

const second = times.minute / 60;
const toWork = 5 * times.minute;
/** To how many the server sends an order by itself. */
const invitedCount = 12;

/** What the first who look at an order do next; all others only look. */
const deeds: ((meeting: Meeting) => void)[] = [
  (meeting) => reply(meeting, 'offer'),
  (meeting) => reply(meeting, 'question'),
  () => {},
  (meeting) => {
    reply(meeting, 'offer');
    inSeconds(meeting, 40, () =>
      changeSpecialist(meeting.world, { id: meeting.specialist.id, isBanned: true }),
    );
  },
  refuse,
  (meeting) => {
    reply(meeting, 'offer');
    inSeconds(meeting, 40, () =>
      changeSpecialist(meeting.world, { id: meeting.specialist.id, isOnline: false }),
    );
  },
];

type Meeting = { world: World; order: Order; specialist: Specialist };

const meet = (world: World, order: Order, id: string): Meeting => ({
  world,
  order,
  specialist: world.specialists.find((specialist) => specialist.id === id)!,
});

const inSeconds = ({ world }: Meeting, seconds: number, act: () => void) =>
  world.clock.after(seconds * second, act);

/** The order can still become this specialist's. */
const isToHave = ({ order, specialist: { id } }: Meeting) =>
  isOpen(order) && (order.isPublished || order.chosenIds.includes(id));
const isAppointed = ({ order, specialist: { id } }: Meeting) => order.appointedId === id;

function showTyping({ order, specialist: { id }, world }: Meeting, isWriting: boolean) {
  const chat = chatsOf(order, world.chats).find(({ profileId }) => profileId === id);
  const writer = { extUserId: id, isWriting };
  if (chat) tell(world, order.customerId, 'MSG_IS_WRITING_TO_CHAT', { containerId: chat.id, ...writer });
  if (!order.repliedIds.includes(id))
    tell(world, order.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', {
      orderId: Number(order.id),
      userType: 'PROFILE',
      ...writer,
    });
}

/** Thinks, types and sends, unless meanwhile it makes no sense any more. */
function write(meeting: Meeting, occasion: Occasion, makesSense: (meeting: Meeting) => boolean) {
  const { order, specialist, world } = meeting;
  const start = 2 + 3 * chance(order.id, specialist.id, occasion, 'thinks');
  const end = start + 4 + 5 * chance(order.id, specialist.id, occasion, 'types');
  // Whoever hears of it forgets it after a few seconds, so it is told again.
  for (let time = start; time < end; time += 3)
    inSeconds(meeting, time, () => makesSense(meeting) && showTyping(meeting, true));
  inSeconds(meeting, end, () => {
    if (!makesSense(meeting)) return;
    showTyping(meeting, false);
    const chat = chatsOf(order, world.chats).find(({ profileId }) => profileId === specialist.id);
    const text = wordsOf(occasion, specialist, order, chat && countBy('PROFILE', chat));
    say(world, order, specialist.id, { text });
    if (!order.repliedIds.includes(specialist.id))
      changeOrder(world, { id: order.id, repliedIds: [...order.repliedIds, specialist.id] });
  });
}

const reply = (meeting: Meeting, occasion: Occasion) => write(meeting, occasion, isToHave);

function refuse({ order, specialist: { id }, world }: Meeting) {
  changeOrder(world, { id: order.id, refusedIds: [...order.refusedIds, id] });
}

function look({ order, specialist: { id }, world }: Meeting) {
  changeSpecialist(world, { id, isOnline: true });
  tell(world, order.customerId, 'MSG_VIEWING_ORDER', {
    orderId: order.id,
    extUserId: id,
    userType: 'PROFILE',
  });
  const invitations = order.invitations.map((invitation) =>
    invitation.profileId === id ? { ...invitation, viewedAt: world.clock.now() } : invitation,
  );
  changeOrder(world, { id: order.id, invitations });
}

/** Sends the order to specialists, who look at it one after another. */
function invite(world: World, order: Order, ids: string[], isByServer: boolean) {
  const newIds = ids.filter((id) => !order.invitations.some(({ profileId }) => profileId === id));
  const sentAt = world.clock.now();
  const sent = newIds.map((profileId) => ({ profileId, sentAt, viewedAt: null, isByServer }));
  changeOrder(world, { id: order.id, invitations: [...order.invitations, ...sent] });
  newIds.forEach((id, index) => {
    const meeting = meet(world, order, id);
    inSeconds(meeting, 4 + 8 * index + 4 * chance(order.id, id, 'looks'), () => {
      if (!isToHave(meeting)) return;
      look(meeting);
      deeds[index]?.(meeting);
    });
  });
}

function work(meeting: Meeting) {
  const { order, world } = meeting;
  write(meeting, 'thanks', isAppointed);
  world.clock.after(toWork, () => {
    if (!isAppointed(meeting) || order.status >= 40) return;
    changeOrder(world, { id: order.id, status: 40 });
    write(meeting, 'done', isAppointed);
  });
}

/** Changes an order as its customer does, and specialists answer that. */
export function actOnOrder(world: World, changes: Pick<Order, 'id'> & Partial<Order>): Order {
  const before = { ...world.orders.find(({ id }) => id === changes.id) };
  const order = changeOrder(world, changes);
  const { appointedId, boostedAt, chosenIds, id } = order;
  const chosen = chosenIds.filter((each) => !before.chosenIds?.includes(each));
  if (chosen.length > 0) invite(world, order, chosen, false);
  if (order.wasPublished && !before.wasPublished)
    invite(
      world,
      order,
      suitableFor(order, world.specialists)
        .slice(0, invitedCount)
        .map((each) => each.id),
      true,
    );
  if (appointedId !== before.appointedId) {
    if (before.appointedId)
      write(meet(world, order, before.appointedId), 'regret', (meeting) => !isAppointed(meeting));
    if (appointedId) work(meet(world, order, appointedId));
  }
  if (boostedAt && boostedAt !== before.boostedAt)
    world.clock.after(boostTime, () => changeOrder(world, { id, boostedAt: null }));
  return order;
}

/** Adds an order of the world's customer, which specialists can see unless the fields say otherwise. */
export function publishOrder(world: World, fields: Partial<Order> = {}): Order {
  const { clock, customers, nextId, orders } = world;
  const order = anOrder({
    id: nextId(),
    customerId: customers[0]?.id,
    madeAt: clock.now(),
    isPublished: false,
    suitableCount: fields.suitableCount,
  });
  orders.unshift(order);
  return actOnOrder(world, { isPublished: true, ...fields, id: order.id });
}

/** A customer has written: the specialist reads it and answers. */
export function answerCustomer(world: World, chat: Chat): void {
  const meeting = meet(
    world,
    world.orders.find(({ id }) => id === chat.relValue)!,
    chat.profileId,
  );
  inSeconds(meeting, 1.5, () => read(world, chat, 'PROFILE'));
  write(meeting, 'answer', () => true);
}
