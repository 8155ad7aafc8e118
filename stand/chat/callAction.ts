import type { CallMessageActionAnswer, MessageAction } from '../answers.generated';
import { actOnOrder } from '../order/actOnOrder';
import { hasReplied, isToHave, type Meeting } from '../order/meeting';
import { phoneOf } from '../profile/specialists';
import { button, byServer, choice, contacts } from './offers';

const tell = (level: string, text: string) => ({ notificationMessage: { level, text } });

/** Handles a press on a message's button or link. The returned action replaces the old one. */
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
    // Calls the number immediately. Pressing the same button later calls it again.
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
