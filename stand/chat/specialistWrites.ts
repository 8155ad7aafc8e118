import { chance } from '../chance';
import { times } from '../dates';
import { changeOrder } from '../order/changeOrder';
import { hasReplied, meet, type Meeting } from '../order/meeting';
import type { Order } from '../order/orders';
import { tell, type World } from '../world';
import { read, say } from './changeChat';
import { type Chat, countBy, findChat } from './chats';
import { type Occasion, wordsOf } from './words';

export const inSeconds = ({ world }: Meeting, seconds: number, act: () => void) =>
  world.clock.after(seconds * times.second, act);

function showTyping(meeting: Meeting, isWriting: boolean) {
  const { order, specialist, world } = meeting;
  const chat = findChat(world.chats, order, specialist.id);
  const writer = { extUserId: specialist.id, isWriting };
  if (chat) tell(world, order.customerId, 'MSG_IS_WRITING_TO_CHAT', { containerId: chat.id, ...writer });
  if (!hasReplied(meeting))
    tell(world, order.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', {
      orderId: Number(order.id),
      userType: 'PROFILE',
      ...writer,
    });
}

export function reply(world: World, order: Order, profileId: string, text: string): Chat {
  const chat = say(world, order, profileId, { text });
  if (!order.repliedIds.includes(profileId))
    changeOrder(world, { id: order.id, repliedIds: [...order.repliedIds, profileId] });
  return chat;
}

/** Thinks, types and sends, unless meanwhile it makes no sense any more. */
export function write(meeting: Meeting, occasion: Occasion, makesSense: (meeting: Meeting) => boolean) {
  const { order, specialist, world } = meeting;
  const start = 2 + 3 * chance(order.id, specialist.id, occasion, 'thinks');
  const end = start + 4 + 5 * chance(order.id, specialist.id, occasion, 'types');
  let isTyping = false;
  // Told again while it lasts: the app forgets it after a few seconds.
  for (let time = start; time < end; time += 3)
    inSeconds(meeting, time, () => {
      if (!makesSense(meeting)) return;
      showTyping(meeting, true);
      isTyping = true;
    });
  inSeconds(meeting, end, () => {
    if (isTyping) showTyping(meeting, false);
    if (!makesSense(meeting)) return;
    const chat = findChat(world.chats, order, specialist.id);
    const text = wordsOf(occasion, specialist, order, chat && countBy('PROFILE', chat));
    reply(world, order, specialist.id, text);
  });
}

/** The customer writes: the specialist reads it and answers. */
export function writeToSpecialist(world: World, order: Order, profileId: string, text: string): Chat {
  const chat = say(world, order, profileId, { author: 'CLIENT', text });
  const meeting = meet(world, order.id, profileId);
  inSeconds(meeting, 1.5, () => read(world, chat, 'PROFILE'));
  write(meeting, 'answer', ({ specialist }) => !specialist.isBanned);
  return chat;
}
