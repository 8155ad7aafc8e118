import { on } from 'node:events';
import type {
  Chat as ChatAnswer,
  ChatMessages,
  ChatUser,
  Message as MessageAnswer,
  Mutation,
  Query,
  Subscription,
} from '../answers.generated';
import { clientOf } from '../client/clientAnswers';
import { addressOf } from '../files/files';
import { actOnOrder } from '../order/specialistsAct';
import { findProfiles } from '../profile/profileAnswers';
import type { Context } from '../world';
import { changeChat, joinChat } from './changeChat';
import { actionsOf, additionalActionsOf, changesBy } from './chatActions';
import { type Chat, type Message, countBy, type Side, unreadBy, userOf } from './chats';

function chatUserOf(chat: Chat, side: Side, context: Context): ChatUser {
  const { extUserId, userId, userType } = userOf(chat, side);
  const identity = { _id: userId, extUserId, extUserType: userType };
  if (side === 'CLIENT') {
    const customer = context.world.customers.find(({ id }) => id === chat.customerId)!;
    const { avatar, name } = customer;
    return {
      __typename: 'ClientChatUser',
      ...identity,
      isBanned: false,
      status: 'ONLINE',
      userMsngrEnrich: {
        name,
        userTypeName: 'Клиент',
        avatars: { default: avatar && addressOf(avatar, context) },
      },
      client: () => clientOf(customer, context),
    };
  }
  const specialist = context.world.specialists.find(({ id }) => id === chat.profileId)!;
  const [profile] = findProfiles([chat.profileId], context);
  return {
    __typename: 'ProfileChatUser',
    ...identity,
    isBanned: specialist.isBanned,
    status: specialist.isOnline ? 'ONLINE' : 'OFFLINE',
    userMsngrEnrich: {
      name: specialist.name,
      userTypeName: 'Специалист',
      avatars: { default: profile!.avatar as string, avatar75x100: profile!.avatar as string },
    },
    profile,
  };
}

const messageOf =
  (chat: Chat, context: Context) =>
  ({ at, author, id, kind, readBy, text }: Message): MessageAnswer => ({
    __typename: kind,
    _id: id,
    dateCreated: new Date(at).toISOString(),
    authorId: userOf(chat, author).userId,
    author: () => chatUserOf(chat, author, context),
    containerId: chat.id,
    isUnread: author !== 'CLIENT' && !readBy.includes('CLIENT'),
    whoRead: () => readBy.map((side) => chatUserOf(chat, side, context)),
    ...(kind === 'ImageMessage' ? { caption: text } : { text }),
  });

function chatOf(chat: Chat, context: Context): ChatAnswer {
  const { id, isHidden, messages, profileId, relValue } = chat;
  const order = context.world.orders.find((each) => each.id === relValue)!;
  const last = messages.at(-1);
  const client = chatUserOf(chat, 'CLIENT', context);
  const specialist = chatUserOf(chat, 'PROFILE', context);
  const [profile] = findProfiles([profileId], context);
  return {
    _id: id,
    type: 'MSNGR_PREP_CLIENT',
    status: isHidden ? -10 : 0,
    isVisible: !isHidden,
    unreadMessageCount: unreadBy('CLIENT', chat).length,
    messageCountByType: (['CLIENT', 'PROFILE'] as const).map((type) => ({
      type,
      value: countBy(type, chat),
    })),
    lastMessageId: last?.id,
    lastMessage: last && messageOf(chat, context)(last),
    users: [client, specialist],
    currentUser: client,
    msngrEnrich: {
      userId: profileId,
      userType: 'PROFILE',
      userTypeName: 'Специалист',
      name: profile!.name,
      avatars: { default: profile!.avatar as string, avatar75x100: profile!.avatar as string },
      reviewsCount: profile!.reviewsCount,
      actions: actionsOf(chat, order),
      additionalActions: additionalActionsOf(chat, order),
    },
  };
}

const isOwn = ({ customerId }: Chat, { customer }: Context) => customerId === customer?.id;

function findOwn(chatId: string, context: Context): Chat {
  const chat = context.world.chats.find((each) => each.id === chatId && isOwn(each, context));
  if (!chat) throw new Error(`No chat ${chatId}`);
  return chat;
}

const orderAbout = ({ relValue }: Chat, { world }: Context) =>
  world.orders.find(({ id }) => id === relValue)!;

export const chatAnswers = {
  messengerChats: ({ relType, relValue }, context) =>
    context.world.chats
      .filter((chat) => chat.relType === relType && chat.relValue === relValue && isOwn(chat, context))
      .map((chat) => chatOf(chat, context)),
  joinProfileToMsngr: ({ input: { profileId, relValue } }, context) => {
    const order = context.world.orders.find(
      ({ customerId, id }) => id === relValue && customerId === context.customer?.id,
    );
    if (!order) throw new Error('A chat with a specialist is about an order');
    return { chat: chatOf(joinChat(context.world, order, profileId), context) };
  },
  callChatAction: ({ input: { action, chatId } }, context) => {
    const chat = findOwn(chatId, context);
    const order = orderAbout(chat, context);
    actOnOrder(context.world, { id: order.id, ...changesBy(action ?? '', chat, order) });
    return { chat: chatOf(chat, context) };
  },
  callChatAdditionalAction: ({ input: { actionId, chatId } }, context) => {
    const chat = findOwn(chatId, context);
    const action = additionalActionsOf(chat, orderAbout(chat, context)).find(({ _id }) => _id === actionId);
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

/** What is new in the customer's own chats; at first, if asked for, all that there is. */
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
  chats.map((chat) => ({ chat: chatOf(chat, context), messages: messages.map(messageOf(chat, context)) }));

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
