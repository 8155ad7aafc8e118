import { meet } from '../order/meeting';
import type { World } from '../world';
import { changeMessage } from './changeChat';
import { findChat } from './chats';
import { worksOf } from './conversation';
import { givePast } from './givePast';
import { reply, writeToSpecialist } from './specialistWrites';

type Id = string | number;

/** What a developer makes one side of a chat write. */
export type Letter = {
  orderId: Id;
  profileId: Id;
  text?: string;
  /** So many photos come with the text. */
  photos?: number;
  byCustomer?: boolean;
  /** Nothing is written, but so many older messages appear. */
  past?: number;
  /** Nothing is written, but the specialist's last message is deleted. */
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
