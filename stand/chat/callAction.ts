import type { CallMessageActionAnswer, MessageAction } from '../answers.generated';
import { actOnOrder } from '../order/actOnOrder';
import { hasReplied, isToHave, type Meeting } from '../order/meeting';
import { phoneOf } from '../profile/specialists';
import { button, byServer, choice, contacts } from './offers';

const tell = (level: string, text: string) => ({ notificationMessage: { level, text } });

/** What the server does when a button or link of a message is pressed. The answer's action takes the old one's place. */
export function callAction(
  id: string,
  { __typename }: MessageAction,
  meeting: Meeting,
): CallMessageActionAnswer {
  const { order, specialist, world } = meeting;
  const settled = (label: string) => button({ ...byServer(id, label) }, 'disabled');
  if (id === choice.yes) {
    if (!isToHave(meeting) || !hasReplied(meeting)) return tell('DANGER', 'Этого специалиста уже не выбрать');
    actOnOrder(world, { id: order.id, appointedId: specialist.id });
    return { action: settled('Специалист выбран'), ...tell('SUCCESS', 'Специалист выбран') };
  }
  if (id === choice.no)
    return { action: settled('Спросим позже'), ...tell('DEFAULT', 'Хорошо, спросим позже') };
  if (id === contacts && __typename === 'BaseMessageAction')
    // The phone is to be called at once, and by the same button later.
    return {
      execImmediate: true,
      action: button({
        __typename: 'MessageActionCall',
        _id: contacts,
        type: 'call',
        label: 'Позвонить',
        phone: phoneOf(specialist),
      }),
    };
  return {};
}
