// How the contract shows the records of chats.
import type {
  Chat as ChatAnswer,
  ChatUser,
  Message as MessageAnswer,
  MsngrEnrich,
} from '../answers.generated';
import { clientOf } from '../client/clientAnswers';
import { addressOf } from '../files/files';
import { meet } from '../order/meeting';
import { avatarOf, findProfiles } from '../profile/profileAnswers';
import { shortNameOf } from '../profile/specialists';
import { marksOf } from '../review/reviewAnswers';
import type { Context } from '../world';
import { actionsOf, additionalActionsOf } from './chatActions';
import { type Chat, countBy, type Message, type Side, sides, unreadBy, userOf } from './chats';

/** How the messenger shows one side to the other. */
function faceOf(chat: Chat, side: Side, context: Context) {
  const { customers, specialists } = context.world;
  if (side === 'CLIENT') {
    const customer = customers.find(({ id }) => id === chat.customerId)!;
    const avatar = customer.avatar && addressOf(customer.avatar, context);
    return {
      name: customer.name,
      userTypeName: 'Клиент',
      avatars: { default: avatar, avatar75x100: avatar },
    };
  }
  if (chat.relType === 'INTERCOM')
    return { name: 'Поддержка Велто', userTypeName: 'Поддержка', avatars: null };
  const specialist = specialists.find(({ id }) => id === chat.profileId)!;
  const avatar = avatarOf(specialist, context);
  return {
    name: shortNameOf(specialist),
    userTypeName: specialist.gender === 'ANY' ? 'Компания' : 'Специалист',
    avatars: { default: avatar, avatar75x100: avatar },
  };
}

function chatUserOf(chat: Chat, side: Side, context: Context): ChatUser {
  const { customers, specialists } = context.world;
  const { extUserId, userId, userType } = userOf(chat, side);
  const user = {
    _id: userId,
    extUserId,
    extUserType: userType,
    userMsngrEnrich: () => faceOf(chat, side, context),
  };
  if (side === 'CLIENT') {
    const customer = customers.find(({ id }) => id === extUserId)!;
    const client = () => clientOf(customer, context);
    return { __typename: 'ClientChatUser', ...user, isBanned: false, status: 'ONLINE', client };
  }
  if (chat.relType === 'INTERCOM') return { __typename: 'AdminChatUser', ...user, isBanned: false };
  const { isBanned, isOnline } = specialists.find(({ id }) => id === extUserId)!;
  const status = isOnline ? 'ONLINE' : 'OFFLINE';
  const profile = () => findProfiles([extUserId], context)[0]!;
  return { __typename: 'ProfileChatUser', ...user, isBanned, status, profile };
}

export const messageOf = (
  { at, author, id, kind, readBy, text }: Message,
  chat: Chat,
  context: Context,
): MessageAnswer => ({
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

/** Only a specialist can be chosen and reviewed. */
function otherSideOf(chat: Chat, context: Context): MsngrEnrich {
  const { extUserId, userType } = userOf(chat, 'PROFILE');
  const face = { ...faceOf(chat, 'PROFILE', context), userId: extUserId, userType };
  if (chat.relType === 'INTERCOM') return face;
  const meeting = meet(context.world, chat.relValue, chat.profileId);
  return {
    ...face,
    reviewsCount: () => marksOf(meeting.specialist, context.world).count,
    actions: () => actionsOf(chat, meeting),
    additionalActions: () => additionalActionsOf(chat, meeting),
  };
}

export function chatOf(chat: Chat, context: Context): ChatAnswer {
  const { id, isHidden, messages, relType, relValue } = chat;
  const last = messages.at(-1);
  return {
    _id: id,
    type: relType === 'INTERCOM' ? 'MSNGR_ADMIN_CLIENT' : 'MSNGR_PREP_CLIENT',
    messengerExtId: relValue,
    status: isHidden ? -10 : 0,
    isVisible: !isHidden,
    unreadMessageCount: unreadBy('CLIENT', chat).length,
    messageCountByType: sides.map((type) => ({ type, value: countBy(type, chat) })),
    lastMessageId: last?.id,
    lastMessage: last && messageOf(last, chat, context),
    users: sides.map((side) => chatUserOf(chat, side, context)),
    currentUser: chatUserOf(chat, 'CLIENT', context),
    msngrEnrich: otherSideOf(chat, context),
  };
}
