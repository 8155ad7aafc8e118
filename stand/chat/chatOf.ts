// Converts chats into the contract's format.
import type { Chat as ChatAnswer, MsngrEnrich } from '../answers.generated';
import { meet } from '../order/meeting';
import { marksOf } from '../review/reviewAnswers';
import type { Context, World } from '../world';
import { actionsOf, additionalActionsOf } from './chatActions';
import { type Chat, countBy, sides, unreadBy, userOf } from './chats';
import { chatUserOf, faceOf, messageOf } from './messageOf';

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

/** Nobody can write about a cancelled order or to a blocked specialist. */
export function isWritable({ profileId, relType, relValue }: Chat, world: World): boolean {
  if (relType === 'INTERCOM') return true;
  const { order, specialist } = meet(world, relValue, profileId);
  return order.status !== 90 && !specialist.isBanned;
}

export function chatOf(chat: Chat, context: Context): ChatAnswer {
  const { id, isHidden, messages, relType, relValue } = chat;
  const last = messages.at(-1);
  return {
    _id: id,
    type: relType === 'INTERCOM' ? 'MSNGR_ADMIN_CLIENT' : 'MSNGR_PREP_CLIENT',
    messengerExtId: relValue,
    status: isHidden ? -10 : 0,
    writable: isWritable(chat, context.world),
    isActive: !isHidden,
    isVisible: !isHidden,
    isMember: true,
    unreadMessageCount: unreadBy('CLIENT', chat).length,
    messagesCount: messages.length,
    messageCountByType: sides.map((type) => ({ type, value: countBy(type, chat) })),
    lastMessageId: last?.id,
    lastMessage: last && messageOf(last, chat, context),
    users: sides.map((side) => chatUserOf(chat, side, context)),
    currentUser: chatUserOf(chat, 'CLIENT', context),
    msngrEnrich: otherSideOf(chat, context),
  };
}
