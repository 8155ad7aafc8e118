import type { MessageAction, MessageAnswer, Mutation, Query } from '../answers.generated';
import { chance } from '../chance';
import { keepFile } from '../files/files';
import { meet } from '../order/meeting';
import { sizeOf } from '../pictures/sizeOf';
import { writeToSupport } from '../support/supportWrites';
import type { Context } from '../world';
import { callAction } from './callAction';
import { changeMessage, read } from './changeChat';
import { findOwn, isOwn } from './chatAnswers';
import { chatOf, isWritable } from './chatOf';
import type { Chat, ChatPhoto, Message } from './chats';
import { messageOf } from './messageOf';
import { pageOf } from './messagesPage';
import { writeToSpecialist } from './specialistWrites';

const refused: MessageAnswer = { published: false };
const published = (message: Message, chat: Chat, context: Context): MessageAnswer => ({
  published: true,
  message: messageOf(message, chat, context),
});

/** The socket also announces the message to its sender, randomly before or after the response. */
const newsDelay = ({ id, messages }: Chat) => (chance(id, messages.length, 'news') < 0.5 ? 0 : 100);

function send(chat: Chat, fields: Partial<Message>, context: Context): MessageAnswer {
  const { world } = context;
  if (!isWritable(chat, world)) return refused;
  const delay = newsDelay(chat);
  if (chat.relType === 'INTERCOM')
    return published(writeToSupport(world, chat, fields, delay), chat, context);
  const { order } = meet(world, chat.relValue, chat.profileId);
  return published(writeToSpecialist(world, order, chat.profileId, fields, delay), chat, context);
}

const keepPhotos = ({ files, world }: Context): Promise<ChatPhoto[]> =>
  Promise.all(
    Object.values(files).map(async (file) => ({
      id: world.nextId(),
      path: keepFile(world, file),
      ...(await sizeOf(file)),
    })),
  );

type Photos = { input: { chatId: string; caption?: string | null; intercomOrderId?: string | null } };
const sendPhotos = async (
  { input: { caption, chatId, intercomOrderId } }: Photos,
  context: Context,
): Promise<MessageAnswer> => {
  const photos = await keepPhotos(context);
  if (photos.length === 0) return refused;
  return send(findOwn(chatId, context), { text: caption ?? '', photos, orderId: intercomOrderId }, context);
};

/** Finds one of the customer's own messages, because only authors can change theirs. */
function findWritten(messageId: string, context: Context) {
  for (const chat of context.world.chats.filter((each) => isOwn(each, context))) {
    const message = chat.messages.find(({ author, id }) => id === messageId && author === 'CLIENT');
    if (message && !message.isDeleted) return { chat, message };
  }
  return undefined;
}

function change(
  messageId: string,
  changesOf: (message: Message) => Partial<Message>,
  context: Context,
): MessageAnswer {
  const found = findWritten(messageId, context);
  if (!found) return refused;
  const { chat, message } = found;
  return published(changeMessage(context.world, chat, messageId, changesOf(message)), chat, context);
}

/** Replaces an action with its updated version. */
const replaceIn = (actions: MessageAction[] = [], id: string, action: MessageAction) =>
  actions.map((each) => (each._id === id ? action : each));

export const messageAnswers = {
  messengerChatMessages: ({ chatId, messengerExtId, messengerType, page }, context) => {
    const chat = context.world.chats.find(
      (each) =>
        isOwn(each, context) &&
        each.relType === messengerType &&
        each.relValue === messengerExtId &&
        (!chatId || each.id === chatId),
    );
    if (!chat) throw new Error(`No chat ${chatId}`);
    const { messages, ...more } = pageOf(chat, page);
    return {
      ...more,
      chat: chatOf(chat, context),
      messages: messages.map((message) => messageOf(message, chat, context)),
    };
  },
  sendMessage: ({ input: { chatId, intercomOrderId, text } }, context) =>
    text ? send(findOwn(chatId, context), { text, orderId: intercomOrderId }, context) : refused,
  sendOFileToChat: sendPhotos,
  sendIFileToChat: sendPhotos,
  editMessage: ({ input: { messageId, text } }, context) =>
    change(messageId, () => ({ text: text ?? '', editedAt: context.world.clock.now() }), context),
  editImageMessage: async ({ input: { caption, messageId, savedImageIds } }, context) => {
    const added = await keepPhotos(context);
    const stays = ({ id }: ChatPhoto) => !savedImageIds || savedImageIds.includes(id);
    return change(
      messageId,
      ({ photos = [] }) => ({
        text: caption ?? '',
        photos: [...photos.filter(stays), ...added],
        editedAt: context.world.clock.now(),
      }),
      context,
    );
  },
  deleteMessage: ({ input: { messageId } }, context) =>
    change(messageId, () => ({ isDeleted: true }), context),
  messageShown: ({ input: { shownMessagesIds } }, context) => {
    for (const chat of context.world.chats.filter((each) => isOwn(each, context)))
      if (chat.messages.some(({ id }) => shownMessagesIds.includes(id)))
        read(context.world, chat, 'CLIENT', shownMessagesIds);
    return { published: true, updatedMessagesIds: shownMessagesIds };
  },
  isWritingTextToChat: ({ input: { chatId } }, context) => ({ published: Boolean(findOwn(chatId, context)) }),
  callMessageAction: ({ input: { actionId, chatId, messageId } }, context) => {
    const chat = findOwn(chatId, context);
    const message = chat.messages.find(({ id }) => id === messageId);
    const { buttons, links } = message ?? {};
    const action = [...(buttons ?? []), ...(links ?? [])].find(({ _id }) => _id === actionId);
    if (!action) throw new Error(`The message ${messageId} offers no ${actionId}`);
    if (chat.relType === 'INTERCOM') return {}; // support only sends links
    const answer = callAction(actionId, action, meet(context.world, chat.relValue, chat.profileId));
    const next = answer.action as MessageAction | undefined;
    if (next) changeMessage(context.world, chat, messageId, { buttons: replaceIn(buttons, actionId, next) });
    return answer;
  },
} satisfies Partial<Query & Mutation>;
