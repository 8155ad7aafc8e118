import { meet } from '../order/meeting';
import type { World } from '../world';
import { changeMessage } from './changeChat';
import { findChat } from './chats';
import { worksOf } from './conversation';
import { givePast } from './givePast';
import { reply, writeToSpecialist } from './specialistWrites';

type Id = string | number;

/** A message that a developer sends on behalf of one side of a chat. */
export type Letter = {
  orderId: Id;
  profileId: Id;
  text?: string;
  /** Sends this many photos with the text. */
  photos?: number;
  byCustomer?: boolean;
  /** Instead of sending a message, adds this many older ones. */
  past?: number;
  /** Instead of sending a message, deletes the specialist's last one. */
  deletes?: boolean;
};

export function bring(world: World, letter: Letter): void {
  const { byCustomer, deletes, orderId, past, photos, profileId, text = '' } = letter;
  const meeting = meet(world, `${orderId}`, `${profileId}`);
  const { order, specialist } = meeting;
  if (past) return givePast(meeting, past);
  if (deletes) {
    const chat = findChat(world.chats, order, specialist.id);
    const last = chat?.messages.findLast(({ author, isDeleted }) => author === 'PROFILE' && !isDeleted);
    if (chat && last) changeMessage(world, chat, last.id, { isDeleted: true });
    return undefined;
  }
  const message = { text, photos: photos ? worksOf(meeting, photos) : undefined };
  if (byCustomer) writeToSpecialist(world, order, specialist.id, message);
  else reply(world, order, specialist.id, message);
  return undefined;
}
