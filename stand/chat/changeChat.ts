import type { Order } from '../order/orders';
import { tell, type World } from '../world';
import { aChat, aMessage, type Chat, findChat, type Message, type Side, unreadBy, userOf } from './chats';

function compare(message: Message, old: Message | undefined) {
  if (!old) return 'new';
  if (message === old) return 'same';
  if (message.isDeleted && !old.isDeleted) return 'deleted';
  return message.readBy.length > old.readBy.length ? 'seen' : 'changed';
}

/** Finds the changes in a chat, and returns a function that notifies its customer. */
function newsOf(world: World, chat: Chat, before: Chat): () => void {
  const old = new Map(before.messages.map((message) => [message.id, message]));
  const touched = (how: ReturnType<typeof compare>) =>
    chat.messages.filter((message) => compare(message, old.get(message.id)) === how);
  const [received, changed, deleted, seen] = [
    touched('new'),
    touched('changed'),
    touched('deleted'),
    touched('seen'),
  ];
  const wasMoved = chat.isHidden !== before.isHidden;
  const hasOtherCount = unreadBy('CLIENT', chat).length !== unreadBy('CLIENT', before).length;

  return () => {
    const { events } = world;
    if (wasMoved) events.emit('chatsChanged', [chat], 'MSG_MESSENGER_CHATS_STATUSES_CHANGED');
    if (received.length > 0) events.emit('chatsChanged', [chat], 'MSG_CHAT_RECEIVED', received);
    if (changed.length > 0) events.emit('chatsChanged', [chat], 'MSG_CHAT_CHANGED', changed);
    for (const { id } of deleted) tell(world, chat.customerId, 'MSG_CHAT_REMOVED', { id });
    if (seen.length > 0) {
      const shownMessages = seen.map(({ id: messageId, readBy }) => ({
        messageId,
        users: readBy.map((side) => userOf(chat, side)),
      }));
      tell(world, chat.customerId, 'MSG_CHAT_WAS_READ', { shownMessages });
    }
    if (hasOtherCount) tellUnread(world, chat);
  };
}

/**
 * Changes a chat and notifies its customer, either immediately or after a delay in milliseconds. Messages are never
 * modified but replaced in a new list, which makes it possible to see which ones are new, changed or read.
 */
export function changeChat(
  world: World,
  { id, ...changes }: Pick<Chat, 'id'> & Partial<Chat>,
  delay = 0,
): Chat {
  const chat = world.chats.find((each) => each.id === id)!;
  const before = { ...chat };
  Object.assign(chat, changes);
  const tellNews = newsOf(world, chat, before);
  if (delay) world.clock.after(delay, tellNews);
  else tellNews();
  return chat;
}

const tellUnread = (world: World, chat: Chat) =>
  tell(world, chat.customerId, 'MSG_MESSENGER_NOTIFY', {
    containerId: chat.id,
    notShownCount: unreadBy('CLIENT', chat).length,
  });

/** Newer than any other message in the world. */
function aNewMessage({ chats, clock }: World, fields: Partial<Message>): Message {
  const at = clock.now();
  const lastIds = chats.map(({ messages }) => Number(messages.at(-1)?.id ?? 0));
  return aMessage({ id: `${Math.max(at, Math.max(0, ...lastIds) + 1)}`, at, ...fields });
}

/** Adds a chat and notifies its customer. */
export function beginChat(world: World, chat: Chat): Chat {
  world.chats.push(chat);
  world.events.emit('chatsChanged', [chat], 'MSG_CHAT_JOINED', chat.messages);
  if (unreadBy('CLIENT', chat).length > 0) tellUnread(world, chat);
  return chat;
}

/** Returns the chat between a specialist and an order's customer. Creates or restores it if necessary. */
export function joinChat(world: World, order: Order, profileId: string): Chat {
  const chat = findChat(world.chats, order, profileId);
  if (!chat) return beginChat(world, aChat(order, profileId));
  chat.isHidden = false;
  world.events.emit('chatsChanged', [chat], 'MSG_CHAT_JOINED');
  return chat;
}

/** Adds a message to a chat, which reappears if the customer had deleted it. */
export function addMessage(world: World, chat: Chat, fields: Partial<Message>, delay?: number): Message {
  const message = aNewMessage(world, fields);
  changeChat(world, { id: chat.id, isHidden: false, messages: [...chat.messages, message] }, delay);
  return message;
}

/** Sends a message to the chat between a specialist and an order's customer. Creates the chat if necessary. */
export function say(world: World, order: Order, profileId: string, fields: Partial<Message>): Chat {
  const chat = findChat(world.chats, order, profileId);
  if (!chat) return beginChat(world, aChat(order, profileId, [aNewMessage(world, fields)]));
  addMessage(world, chat, fields);
  return chat;
}

/** Replaces a message with a changed one. */
export function changeMessage(world: World, chat: Chat, id: string, changes: Partial<Message>): Message {
  const messages = chat.messages.map((each) => (each.id === id ? { ...each, ...changes } : each));
  changeChat(world, { id: chat.id, messages });
  return messages.find((each) => each.id === id)!;
}

/** Marks the other side's messages as read: all of them, or those given. */
export function read(world: World, chat: Chat, side: Side, ids?: readonly string[]): Chat {
  const unread = new Set(unreadBy(side, chat).filter(({ id }) => !ids || ids.includes(id)));
  const messages = chat.messages.map((message) =>
    unread.has(message) ? { ...message, readBy: [...message.readBy, side] } : message,
  );
  return changeChat(world, { id: chat.id, messages });
}
