import type { Mutation, Query } from '../answers.generated';
import { beginChat } from '../chat/changeChat';
import { chatOf } from '../chat/chatOf';
import { aMessage, type Chat, countBy } from '../chat/chats';
import { signedIn } from '../client/clientAnswers';
import type { Context, World } from '../world';
import { faq } from './faq';

const findSupportChat = ({ chats }: World, customerId: string) =>
  chats.find((chat) => chat.relType === 'INTERCOM' && chat.customerId === customerId);

/** Every customer has one support chat, whatever phone they use. Support sends the first message. */
function openSupportChat(context: Context): Chat {
  const { world } = context;
  const { id: customerId } = signedIn(context);
  const chat = findSupportChat(world, customerId);
  if (chat) return chat;
  const id = world.nextId();
  return beginChat(world, {
    id,
    relType: 'INTERCOM',
    relValue: `support-${id}`,
    customerId,
    profileId: 'support',
    isHidden: false,
    messages: [
      aMessage({ at: world.clock.now(), text: 'Здравствуйте! Напишите, что случилось, и мы поможем.' }),
    ],
  });
}

export const supportAnswers = {
  supportFAQ: ({ fromSection }) => faq[fromSection],
  createIntercomContainer: (_args, context) => ({ chat: chatOf(openSupportChat(context), context) }),
  lastIntercomConversation: (_args, { customer, world }) => {
    const chat = customer && findSupportChat(world, customer.id);
    if (!chat || countBy('CLIENT', chat) === 0) return null;
    const dateOf = (index: number) => new Date(chat.messages.at(index)!.at).toISOString();
    return { id: chat.id, createdAt: dateOf(0), updatedAt: dateOf(-1), state: 'OPEN' };
  },
} satisfies Partial<Query & Mutation>;
