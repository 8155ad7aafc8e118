import { on } from 'node:events';
import type { Subscription } from '../answers.generated';
import type { Context } from '../world';

/** The chats that one of the server events is about. */
async function* changedChats(events: string[], { signal, world }: Context) {
  for await (const [event, id] of on(world.events, 'changed', { signal }))
    if (events.includes(event)) yield { _id: id as string };
}

export const chatSubscriptions = {
  async *messengerChats({ events }, context) {
    for await (const chat of changedChats(events, context)) yield { messengerChats: [chat] };
  },
  async *messengersMessages({ events }, context) {
    for await (const chat of changedChats(events, context))
      yield { messengersMessages: [{ chatsMessages: [{ chat }] }] };
  },
  async *messengerMessages({ events, chatsList }, context) {
    for await (const chat of changedChats(events, context))
      if (chatsList?.some(({ chatId }) => chatId === chat._id)) yield { messengerMessages: [{ chat }] };
  },
} satisfies Partial<Subscription>;
