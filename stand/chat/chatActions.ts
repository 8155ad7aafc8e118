// What a customer can do in a chat about an order, and how this changes the order.
import type { ChatAdditionalActionItem } from '../answers.generated';
import { hasReplied, isAppointed, isOffered, isToHave, type Meeting } from '../order/meeting';
import { type Order, reviewLinkOf } from '../order/orders';
import type { Chat } from './chats';

type Action = {
  id: string;
  name: string;
  isPossible: (meeting: Meeting) => boolean;
  /** Missing if the action only opens a page. */
  changes?: (meeting: Meeting) => Partial<Order>;
};

const chosenWithout = ({ order, specialist }: Meeting) =>
  order.chosenIds.filter((id) => id !== specialist.id);
const drop = (meeting: Meeting) => ({ appointedId: null, chosenIds: chosenWithout(meeting) });

const actions: Action[] = [
  {
    id: 'msngr_cl_p_nazn',
    name: 'Выбрать',
    isPossible: (meeting) => isToHave(meeting) && hasReplied(meeting),
    changes: ({ specialist }) => ({ appointedId: specialist.id }),
  },
  {
    id: 'msngr_o_pchosen',
    name: 'Предложить заказ',
    isPossible: (meeting) => isToHave(meeting) && !hasReplied(meeting) && !isOffered(meeting),
    changes: ({ order, specialist }) => ({ chosenIds: [...order.chosenIds, specialist.id] }),
  },
  {
    id: 'msngr_o_pchosen0',
    name: 'Отозвать предложение',
    isPossible: (meeting) => isToHave(meeting) && !hasReplied(meeting) && isOffered(meeting),
    changes: (meeting) => ({ chosenIds: chosenWithout(meeting) }),
  },
  {
    id: 'msngr_p_snyat',
    name: 'Отказаться',
    isPossible: (meeting) => isAppointed(meeting) && meeting.order.status < 30,
    changes: drop,
  },
  {
    id: 'msngr_o_otznm0',
    name: 'Расторгнуть договор',
    isPossible: (meeting) => isAppointed(meeting) && meeting.order.status === 30,
    changes: drop,
  },
  {
    id: 'msngr_cl_review',
    name: 'Оставить отзыв',
    isPossible: (meeting) => isAppointed(meeting) && meeting.order.status === 40,
  },
  {
    id: 'msngr_cl_review',
    name: 'Изменить отзыв',
    isPossible: (meeting) => isAppointed(meeting) && meeting.order.status === 60,
  },
];

export const actionsOf = (chat: Chat, meeting: Meeting) =>
  actions
    .filter(({ isPossible }) => isPossible(meeting))
    .map(({ changes, id, name }) => ({
      _id: id,
      name,
      nameShort: name,
      chatId: chat.id,
      url: changes ? null : reviewLinkOf(meeting.order),
    }));

/** The changes that an action makes to the order. Only currently available actions have an effect. */
export function changesBy(actionId: string | null | undefined, meeting: Meeting): Partial<Order> {
  const action = actions.find(({ id, isPossible }) => id === actionId && isPossible(meeting));
  if (!action?.changes) throw new Error(`The chat offers no ${actionId}`);
  return action.changes(meeting);
}

/** The chat with the chosen specialist can't be deleted. */
export const additionalActionsOf = (chat: Chat, meeting: Meeting): ChatAdditionalActionItem[] =>
  isAppointed(meeting) || chat.isHidden
    ? []
    : [
        {
          __typename: 'BaseChatAdditionalAction',
          _id: 'deleteChat',
          label: 'Удалить чат',
          chatId: chat.id,
          icon: 'delete',
          type: 'api',
          confirm: {
            title: 'Удалить чат?',
            text: 'Переписка исчезнет. Если специалист напишет снова, чат вернётся.',
            buttons: [
              { _id: 'delete', isPrimary: true, label: 'Удалить' },
              { _id: 'keep', isPrimary: false, label: 'Оставить' },
            ],
          },
        },
      ];
