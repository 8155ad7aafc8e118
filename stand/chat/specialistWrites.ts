import { times } from '../dates';
import { changeOrder } from '../order/changeOrder';
import { hasReplied, meet, type Meeting } from '../order/meeting';
import type { Order } from '../order/orders';
import { tell, type World } from '../world';
import { addMessage, joinChat, read, say } from './changeChat';
import { type Chat, countBy, findChat, type Message } from './chats';
import { answerTo } from './conversation';
import { takeTime } from './takeTime';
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

export function reply(world: World, order: Order, profileId: string, fields: Partial<Message>): Chat {
  const chat = say(world, order, profileId, fields);
  if (!order.repliedIds.includes(profileId))
    changeOrder(world, { id: order.id, repliedIds: [...order.repliedIds, profileId] });
  return chat;
}

type Plan = {
  makesSense: (meeting: Meeting) => boolean;
  /** Creates the messages, given how many the specialist has written so far. */
  compose: (count: number) => Partial<Message>[];
};

function writeLater(meeting: Meeting, occasion: string, { compose, makesSense }: Plan) {
  const { order, specialist, world } = meeting;
  takeTime(world, [order.id, specialist.id, occasion], {
    makesSense: () => makesSense(meeting),
    showTyping: (isWriting) => showTyping(meeting, isWriting),
    send: () => {
      const chat = findChat(world.chats, order, specialist.id);
      for (const message of compose(chat ? countBy('PROFILE', chat) : 0))
        reply(world, order, specialist.id, message);
    },
  });
}

/** Waits, types and sends, unless the message no longer makes sense by then. */
export function write(meeting: Meeting, occasion: Occasion, makesSense: Plan['makesSense']) {
  const { order, specialist } = meeting;
  const compose = (count: number) => [{ text: wordsOf(occasion, specialist, order, count) }];
  writeLater(meeting, occasion, { makesSense, compose });
}

/** Sends a customer's message. The specialist reads it and answers, but only the last of several messages. */
export function writeToSpecialist(
  world: World,
  order: Order,
  profileId: string,
  fields: Partial<Message>,
  delay?: number,
): Message {
  const chat = findChat(world.chats, order, profileId) ?? joinChat(world, order, profileId);
  const message = addMessage(world, chat, { ...fields, author: 'CLIENT' }, delay);
  const meeting = meet(world, order.id, profileId);
  const isLast = () => chat.messages.findLast(({ author }) => author === 'CLIENT')?.id === message.id;
  inSeconds(meeting, 1.5, () => read(world, chat, 'PROFILE'));
  writeLater(meeting, 'answer', {
    makesSense: ({ specialist }) => !specialist.isBanned && isLast(),
    compose: (count) => answerTo(message, meeting, count),
  });
  return message;
}
