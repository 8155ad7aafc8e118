import { pick } from '../chance';
import { addMessage, read } from '../chat/changeChat';
import { type Chat, countBy, type Message, userOf } from '../chat/chats';
import { takeTime } from '../chat/takeTime';
import { times } from '../dates';
import { tell, type World } from '../world';

const answers = [
  'Спасибо, что написали! Уже смотрю, что случилось.',
  'Понимаю вас. Передам коллегам, и сегодня мы ответим.',
  'Проверили: всё в порядке. Если что-то ещё, пишите.',
];

/** Sends a customer's message to support, which reads it and answers. */
export function writeToSupport(world: World, chat: Chat, fields: Partial<Message>, delay?: number): Message {
  const message = addMessage(world, chat, { ...fields, author: 'CLIENT' }, delay);
  const { extUserId } = userOf(chat, 'PROFILE');
  world.clock.after(1.5 * times.second, () => read(world, chat, 'PROFILE'));
  takeTime(world, [chat.id, 'answer'], {
    makesSense: () => chat.messages.findLast(({ author }) => author === 'CLIENT')?.id === message.id,
    showTyping: (isWriting) =>
      tell(world, chat.customerId, 'MSG_IS_WRITING_TO_CHAT', { containerId: chat.id, extUserId, isWriting }),
    send: () => void addMessage(world, chat, { text: pick(answers, chat.id, countBy('PROFILE', chat)) }),
  });
  return message;
}
