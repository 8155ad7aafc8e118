import { chance, pick } from '../chance';
import { times } from '../dates';
import type { Meeting } from '../order/meeting';
import { joinChat } from './changeChat';
import { aMessage, findChat, type Message } from './chats';
import { worksOf } from './conversation';
import { type Occasion, wordsOf } from './words';

const step = 3 * times.hour;
const occasions: Occasion[] = ['answer', 'time', 'price', 'thanks', 'details'];
const ofCustomer = [
  'Добрый день! Всё в силе?',
  'Хорошо',
  'А можно на час позже? Сосед просил не шуметь до десяти.',
  'Спасибо, жду',
  'Фото пришлю вечером',
];

/** Adds this many older messages to the start of a chat. Both sides have read them, and nobody is notified. */
export function givePast(meeting: Meeting, count: number): void {
  const { order, specialist, world } = meeting;
  const chat = findChat(world.chats, order, specialist.id) ?? joinChat(world, order, specialist.id);
  const begun = chat.messages[0]?.at ?? world.clock.now();
  const past = Array.from({ length: count }, (_, index): Message => {
    const luck = (what: string) => chance(chat.id, index, what);
    const at = begun - (count - index) * step + Math.floor((luck('pause') * step) / 2);
    if (luck('author') < 0.5)
      return aMessage({ at, author: 'CLIENT', text: pick(ofCustomer, index), readBy: ['PROFILE'] });
    const text = wordsOf(pick(occasions, index), specialist, order, index);
    return aMessage({
      at,
      text,
      readBy: ['CLIENT'],
      photos: luck('photos') < 0.03 ? worksOf(meeting, 1 + (index % 4)) : undefined,
    });
  });
  chat.messages = [...past, ...chat.messages];
}
