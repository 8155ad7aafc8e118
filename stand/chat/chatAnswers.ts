import { on } from 'node:events';
import type { Chat as ChatAnswer, ChatMessages, Mutation, Query, Subscription } from '../answers.generated';
import { actOnOrder } from '../order/actOnOrder';
import { meet } from '../order/meeting';
import type { Context } from '../world';
import { changeChat, joinChat } from './changeChat';
import { additionalActionsOf, changesBy } from './chatActions';
import { chatOf } from './chatOf';
import type { Chat, Message } from './chats';
import { messageOf } from './messageOf';

export const isOwn = ({ customerId }: Chat, { customer }: Context) => customerId === customer?.id;

export function findOwn(chatId: string, context: Context): Chat {
  const chat = context.world.chats.find((each) => each.id === chatId && isOwn(each, context));
  if (!chat) throw new Error(`No chat ${chatId}`);
  return chat;
}

const chatsAbout = (
  { relType, relValue }: Pick<Chat, 'relType' | 'relValue'>,
  context: Context,
): ChatAnswer[] =>
  context.world.chats
    .filter((chat) => chat.relType === relType && chat.relValue === relValue && isOwn(chat, context))
    .map((chat) => chatOf(chat, context));

export const chatAnswers = {
  messengerChats: chatsAbout,
  messengerWithChats: (about, context) => ({ chats: chatsAbout(about, context) }),
  joinProfileToMsngr: ({ input: { profileId, relValue } }, context) => {
    const { order } = meet(context.world, relValue ?? '', profileId);
    if (order.customerId !== context.customer?.id) throw new Error('This is the order of somebody else');
    return { chat: chatOf(joinChat(context.world, order, profileId), context) };
  },
  callChatAction: ({ input: { action, chatId } }, context) => {
    const chat = findOwn(chatId, context);
    const meeting = meet(context.world, chat.relValue, chat.profileId);
    actOnOrder(context.world, { id: chat.relValue, ...changesBy(action, meeting) });
    return { chat: chatOf(chat, context) };
  },
  callChatAdditionalAction: ({ input: { actionId, chatId } }, context) => {
    const chat = findOwn(chatId, context);
    const meeting = meet(context.world, chat.relValue, chat.profileId);
    const action = additionalActionsOf(chat, meeting).find(({ _id }) => _id === actionId);
    if (!action) throw new Error(`The chat offers no ${actionId}`);
    changeChat(context.world, { id: chatId, isHidden: true });
    return { execImmediate: false, action };
  },
} satisfies Partial<Query & Mutation>;

type Asked = {
  events: string[];
  sendInitialState: boolean;
  isAsked: (chat: Chat) => boolean;
};
type News = { chats: Chat[]; messages: Message[] };

/** Changes in the customer's own chats. If requested, starts with the current state. */
async function* newsOf({ events, isAsked, sendInitialState }: Asked, context: Context): AsyncGenerator<News> {
  const { signal, world } = context;
  const changes = on(world.events, 'chatsChanged', { signal });
  const choose = (chats: Chat[]) => chats.filter((chat) => isOwn(chat, context) && isAsked(chat));
  if (sendInitialState)
    for (const chat of choose(world.chats)) yield { chats: [chat], messages: chat.messages };
  for await (const [all, event, messages = []] of changes as AsyncIterable<[Chat[], string, Message[]?]>) {
    const chats = choose(all);
    if (events.includes(event) && chats.length > 0) yield { chats, messages };
  }
}

const chatsMessagesOf = ({ chats, messages }: News, context: Context): ChatMessages[] =>
  chats.map((chat) => ({
    chat: chatOf(chat, context),
    messages: messages.map((message) => messageOf(message, chat, context)),
  }));

export const chatSubscriptions = {
  async *messengerChats({ relType, relValue, ...asked }, context) {
    const isAsked = (chat: Chat) => chat.relType === relType && chat.relValue === relValue;
    for await (const { chats } of newsOf({ ...asked, isAsked }, context))
      yield { messengerChats: chats.map((chat) => chatOf(chat, context)) };
  },
  async *messengersMessages({ messengerTypes, messengersList, ...asked }, context) {
    const isAsked = ({ relType, relValue }: Chat) =>
      messengerTypes.includes(relType) &&
      (!messengersList ||
        messengersList.some(
          ({ messengerExtId, messengerType }) => messengerExtId === relValue && messengerType === relType,
        ));
    for await (const news of newsOf({ ...asked, isAsked }, context)) {
      const { relType, relValue } = news.chats[0]!;
      yield {
        messengersMessages: [
          {
            messengerId: `${relType}-${relValue}`,
            messengerExtId: relValue,
            chatsMessages: chatsMessagesOf(news, context),
          },
        ],
      };
    }
  },
  async *messengerMessages({ chatsList, relType, relValue, ...asked }, context) {
    const isAsked = (chat: Chat) =>
      chat.relType === relType &&
      chat.relValue === relValue &&
      (!chatsList || chatsList.some(({ chatId }) => chatId === chat.id));
    for await (const news of newsOf({ ...asked, isAsked }, context))
      yield { messengerMessages: chatsMessagesOf(news, context) };
  },
} satisfies Partial<Subscription>;
