import type { ContainerRelationTypeEnum } from '@contract/inputs.generated';
import type { MessageAction } from '../answers.generated';
import { times } from '../dates';
import type { Order } from '../order/orders';
import type { Specialist } from '../profile/specialists';
import { wordsOf } from './words';

/** The two sides of a chat: the customer, and the specialist or support. */
export const sides = ['CLIENT', 'PROFILE'] as const;
export type Side = (typeof sides)[number];

/** A photo in a chat, stored on the stand. */
export type ChatPhoto = { id: string; path: string; width?: number; height?: number };

export type Message = {
  /** A whole number that increases with the date, across all chats. */
  id: string;
  /** The bot belongs to the messenger, and offers available actions. */
  author: Side | 'BOT';
  text: string;
  at: number;
  /** The other participants who have read it. */
  readBy: Side[];
  photos?: ChatPhoto[];
  /** The text with formatting and links. Only such messages can have buttons. */
  html?: string;
  /** The actions of the links in the HTML. */
  links?: MessageAction[];
  buttons?: MessageAction[];
  editedAt?: number;
  isDeleted?: boolean;
  /** Deleted without leaving a trace. */
  isHiddenDeleted?: boolean;
  /** The order that a message to support is about. */
  orderId?: string | null;
};

/** Everything else about a chat can be derived from its messages and its subject. */
export type Chat = {
  id: string;
  relType: ContainerRelationTypeEnum;
  /** For an order, its ID. */
  relValue: string;
  customerId: string;
  profileId: string;
  /** Whether the customer has deleted it. */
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

/** A chat between an order's customer and a specialist. */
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

/**
 * The chosen specialist can always be called. Others can be called once the customer has agreed to this in their
 * chat.
 */
export const haveExchangedContacts = (order: Order, profileId: string, chats: Chat[]): boolean =>
  order.appointedId === profileId ||
  Boolean(
    findChat(chats, order, profileId)?.messages.some(({ buttons }) =>
      buttons?.some(({ __typename }) => __typename === 'MessageActionCall'),
    ),
  );

/** How the messenger identifies the author. */
export function userOf({ customerId, profileId, relType }: Chat, author: Message['author']) {
  const extUserId = { CLIENT: customerId, PROFILE: profileId, BOT: 'velto' }[author];
  const userType = author === 'PROFILE' && relType === 'INTERCOM' ? 'ADMIN' : author;
  return { userId: `${userType}-${extUserId}`, userType, extUserId };
}

export const countBy = (side: Side, { messages }: Chat) =>
  messages.filter(({ author }) => author === side).length;
export const unreadBy = (side: Side, { messages }: Chat): Message[] =>
  messages.filter(({ author, readBy }) => author !== side && !readBy.includes(side));

/**
 * What specialists wrote about the open order, and how many minutes ago. The customer hasn't read the latest
 * message.
 */
const written: Record<string, [minutesAgo: number, text: string][]> = {
  '1001': [
    [24, 'Здравствуйте! Меняю такие смесители каждую неделю.'],
    [23, 'Могу приехать завтра после шести, сделаю за 2 500 ₽.'],
  ],
  '1002': [[35, 'Здравствуйте! Какая модель смесителя?']],
  '1003': [[68, 'Выезд и замена — 2 500 ₽']],
  '1004': [[86, 'Добрый вечер, готов помочь']],
};

/** Creates a chat with every specialist who has replied to an order. */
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
