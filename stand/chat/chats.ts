import type { ContainerRelationTypeEnum } from '@contract/inputs.generated';
import type { MessageAction } from '../answers.generated';
import { times } from '../dates';
import type { Order } from '../order/orders';
import type { Specialist } from '../profile/specialists';
import { wordsOf } from './words';

/** Who writes in a chat and who reads it: the customer, or the specialist, in whose place the support can be. */
export const sides = ['CLIENT', 'PROFILE'] as const;
export type Side = (typeof sides)[number];

/** A photo in a chat, as it is kept on the stand. */
export type ChatPhoto = { id: string; path: string; width?: number; height?: number };

export type Message = {
  /** A whole number, which grows with the date over all chats. */
  id: string;
  /** The bot is the messenger's own: it offers what can be done. */
  author: Side | 'BOT';
  text: string;
  at: number;
  /** Whoever else has seen it. */
  readBy: Side[];
  photos?: ChatPhoto[];
  /** The text with its looks and links. Only then can there be buttons. */
  html?: string;
  /** What links of the HTML do. */
  links?: MessageAction[];
  buttons?: MessageAction[];
  editedAt?: number;
  isDeleted?: boolean;
  /** Deleted without a trace. */
  isHiddenDeleted?: boolean;
  /** What a message to the support is about. */
  orderId?: string | null;
};

/** Whatever else there is to say of a chat follows from its messages and from what it is about. */
export type Chat = {
  id: string;
  relType: ContainerRelationTypeEnum;
  /** Of an order the id. */
  relValue: string;
  customerId: string;
  profileId: string;
  /** The customer has deleted it. */
  isHidden: boolean;
  /** Oldest first. */
  messages: Message[];
};

export const aMessage = (fields?: Partial<Message>): Message => {
  const at = fields?.at ?? Date.now();
  return {
    id: `${at}`,
    author: 'PROFILE',
    text: 'Здравствуйте! Готов помочь.',
    at,
    readBy: [],
    ...fields,
  };
};

/** The chat of an order's customer with a specialist. */
export const aChat = (order: Order, profileId: string, messages: Message[] = []): Chat => ({
  id: order.id + profileId,
  relType: 'ORDER',
  relValue: order.id,
  customerId: order.customerId,
  profileId,
  isHidden: false,
  messages,
});

export const chatsOf = (order: Order, chats: Chat[]): Chat[] =>
  chats.filter(({ relType, relValue }) => relType === 'ORDER' && relValue === order.id);

export const findChat = (chats: Chat[], order: Order, profileId: string): Chat | undefined =>
  chatsOf(order, chats).find((chat) => chat.profileId === profileId);

/** Whoever does the work can always be called, and others once the customer has agreed to that in their chat. */
export const haveExchangedContacts = (order: Order, profileId: string, chats: Chat[]): boolean =>
  order.appointedId === profileId ||
  Boolean(
    findChat(chats, order, profileId)?.messages.some(({ buttons }) =>
      buttons?.some(({ __typename }) => __typename === 'MessageActionCall'),
    ),
  );

/** How the messenger calls whoever writes. */
export function userOf({ customerId, profileId, relType }: Chat, author: Message['author']) {
  const extUserId = { CLIENT: customerId, PROFILE: profileId, BOT: 'velto' }[author];
  const userType = author === 'PROFILE' && relType === 'INTERCOM' ? 'ADMIN' : author;
  return { userId: `${userType}-${extUserId}`, userType, extUserId };
}

export const countBy = (side: Side, { messages }: Chat) =>
  messages.filter(({ author }) => author === side).length;
export const unreadBy = (side: Side, { messages }: Chat): Message[] =>
  messages.filter(({ author, readBy }) => author !== side && !readBy.includes(side));

/** What was written about the order that waits, so many minutes ago; the customer has yet to see the newest. */
const written: Record<string, [minutesAgo: number, text: string][]> = {
  '1001': [
    [24, 'Здравствуйте! Меняю такие смесители каждую неделю.'],
    [23, 'Могу приехать завтра после шести, сделаю за 2 500 ₽.'],
  ],
  '1002': [[35, 'Здравствуйте! Какая модель смесителя?']],
  '1003': [[68, 'Выезд и замена — 2 500 ₽']],
  '1004': [[86, 'Добрый вечер, готов помочь']],
};

/** A chat with everybody who has replied to an order. */
export const makeChats = (orders: Order[], specialists: Specialist[], now: number): Chat[] =>
  orders.flatMap((order) =>
    specialists
      .filter(({ id }) => order.repliedIds.includes(id))
      .map((specialist, index) => {
        if (order.id !== '812') {
          const at = order.madeAt + (index + 1) * times.hour;
          const text = wordsOf('offer', specialist, order);
          return aChat(order, specialist.id, [aMessage({ at, text, readBy: ['CLIENT'] })]);
        }
        const messages = written[specialist.id]!.map(([minutesAgo, text]) =>
          aMessage({ at: now - minutesAgo * times.minute, text, readBy: minutesAgo < 60 ? [] : ['CLIENT'] }),
        );
        return aChat(order, specialist.id, messages);
      }),
  );
