// Converts messages and their authors into the contract's format.
import type { ChatUser, Message as MessageAnswer, MessageAction } from '../answers.generated';
import { clientOf } from '../client/clientAnswers';
import { addressOf } from '../files/files';
import { avatarOf, findProfiles } from '../profile/profileAnswers';
import { shortNameOf } from '../profile/specialists';
import type { Context } from '../world';
import { type Chat, type ChatPhoto, type Message, userOf } from './chats';

/** How the messenger shows an author. */
export function faceOf(chat: Chat, author: Message['author'], context: Context) {
  const { customers, specialists } = context.world;
  if (author === 'CLIENT') {
    const customer = customers.find(({ id }) => id === chat.customerId)!;
    const avatar = customer.avatar && addressOf(customer.avatar, context);
    return {
      name: customer.name,
      userTypeName: 'Клиент',
      avatars: { default: avatar, avatar75x100: avatar },
    };
  }
  if (author === 'BOT') return { name: 'Велто', userTypeName: 'Бот', avatars: null };
  if (chat.relType === 'INTERCOM') {
    const avatar = addressOf('/pictures/faces/5.png', context);
    return {
      name: 'Вера',
      userTypeName: 'Поддержка',
      avatars: { default: avatar, avatar75x100: avatar },
    };
  }
  const specialist = specialists.find(({ id }) => id === chat.profileId)!;
  const avatar = avatarOf(specialist, context);
  return {
    name: shortNameOf(specialist),
    userTypeName: specialist.gender === 'ANY' ? 'Компания' : 'Специалист',
    avatars: { default: avatar, avatar75x100: avatar },
  };
}

export function chatUserOf(chat: Chat, author: Message['author'], context: Context): ChatUser {
  const { customers, specialists } = context.world;
  const { extUserId, userId, userType } = userOf(chat, author);
  const user = {
    _id: userId,
    extUserId,
    extUserType: userType,
    userMsngrEnrich: () => faceOf(chat, author, context),
  };
  if (author === 'CLIENT') {
    const customer = customers.find(({ id }) => id === extUserId)!;
    const client = () => clientOf(customer, context);
    return { __typename: 'ClientChatUser', ...user, isBanned: false, status: 'ONLINE', client };
  }
  if (author === 'BOT' || chat.relType === 'INTERCOM') {
    const admin = { login: extUserId, name: author === 'BOT' ? 'Велто' : 'Поддержка' };
    return { __typename: 'AdminChatUser', ...user, isBanned: false, admin };
  }
  const { isBanned, isOnline } = specialists.find(({ id }) => id === extUserId)!;
  const status = isOnline ? 'ONLINE' : 'OFFLINE';
  const profile = () => findProfiles([extUserId], context)[0]!;
  return { __typename: 'ProfileChatUser', ...user, isBanned, status, profile };
}

const photoOf = ({ id, path, width, height }: ChatPhoto, { origin }: Context) => ({
  _id: id,
  host: new URL(origin).host,
  original: path,
  width,
  height,
});

/** Documents are pages of the stand, whose address depends on the client. */
const withAddress = (action: MessageAction, context: Context): MessageAction =>
  'url' in action && typeof action.url === 'string' && action.url.startsWith('/documents/')
    ? { ...action, url: addressOf(action.url, context) }
    : action;

/** The fields that depend on the type of message. */
function contentOf({ html, isDeleted, photos, text }: Message, chat: Chat, context: Context) {
  if (photos && !isDeleted) {
    const files = photos.map((photo) => photoOf(photo, context));
    const isAboutOrder = chat.relType === 'ORDER';
    return {
      __typename: 'ImageMessage' as const,
      caption: text,
      iFiles: isAboutOrder ? [] : files,
      oFiles: isAboutOrder ? files : [],
    };
  }
  if (html && !isDeleted) return { __typename: 'FormatMessage' as const, text, formattedText: html };
  return { __typename: 'TextMessage' as const, text: isDeleted ? '' : text };
}

export function messageOf(message: Message, chat: Chat, context: Context): MessageAnswer {
  const { at, author, buttons, editedAt, id, links, orderId, readBy, text } = message;
  const { isDeleted = false, isHiddenDeleted = false } = message;
  const isOwn = author === 'CLIENT' && !isDeleted;
  return {
    ...contentOf(message, chat, context),
    _id: id,
    dateCreated: new Date(at).toISOString(),
    dateEdited: editedAt ? new Date(editedAt).toISOString() : null,
    authorId: userOf(chat, author).userId,
    author: () => chatUserOf(chat, author, context),
    containerId: chat.id,
    rawText: isDeleted ? '' : text,
    isCensored: false,
    isDeleted,
    isHiddenDeleted,
    isUnread: author !== 'CLIENT' && !readBy.includes('CLIENT'),
    isUseless: false,
    deletable: isOwn,
    editable: isOwn,
    intercomOrderId: orderId,
    whoRead: () => readBy.map((side) => chatUserOf(chat, side, context)),
    actions: isDeleted ? [] : links?.map((link) => withAddress(link, context)),
    buttons: isDeleted ? [] : buttons,
  };
}
