// What the messenger itself offers in a chat about an order: texts with buttons and links.
import type { MessageAction } from '../answers.generated';
import type { Meeting } from '../order/meeting';
import { reviewLinkOf } from '../order/orders';
import type { Message } from './chats';

export const button = <Action extends MessageAction>(action: Action, style = 'secondary'): Action => ({
  uiType: 'button',
  uiStyle: { type: style },
  ...action,
});
export const byServer = (_id: string, label: string) =>
  ({ __typename: 'BaseMessageAction', _id, type: 'api', label }) as const;

export const choice = { yes: 'choose', no: 'choose-later' };
export const contacts = 'ph-act-cl-1';

const offer = (html: string, fields: Partial<Message>): Partial<Message> => ({
  author: 'BOT',
  text: html.replaceAll('<br>', ' ').replaceAll(/<[^>]+>/g, ''),
  html,
  ...fields,
});

export const offerToChoose = ({ specialist }: Meeting) =>
  offer('Договорились? Отметьте,<br>кто выполнит заказ', {
    buttons: [
      button(byServer(choice.yes, `Да, ${specialist.name}`), 'primary'),
      button(byServer(choice.no, 'Ещё нет')),
    ],
  });

export const offerContacts = () =>
  offer('Специалист предлагает <b>обменяться контактами</b>. <a data-action-id="rules">Что это значит?</a>', {
    links: [
      {
        __typename: 'MessageActionUrl',
        _id: 'rules',
        type: 'url',
        label: 'Правила',
        url: '/documents/contacts',
      },
    ],
    buttons: [
      button(
        { ...byServer(contacts, 'Обменяться'), confirm: 'Показать специалисту ваш телефон?' },
        'primary',
      ),
    ],
  });

export const offerReview = ({ order }: Meeting) =>
  offer('Заказ выполнен. Расскажите другим, как всё прошло', {
    buttons: [
      button(
        {
          __typename: 'MessageActionUrl',
          _id: 'msngr_cl_review',
          type: 'url',
          label: 'Оставить отзыв',
          url: reviewLinkOf(order),
        },
        'primary',
      ),
    ],
  });
