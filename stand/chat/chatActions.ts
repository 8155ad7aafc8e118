// What a customer can do in a chat about an order, and what becomes of the order.
import type { ChatAdditionalActionItem } from '../answers.generated';
import { isOpen, type Order, reviewLinkOf } from '../order/orders';
import type { Chat } from './chats';

type Action = {
  id: string;
  name: string;
  isOffered: (order: Order, profileId: string) => boolean;
  /** Nothing for an action that only opens a page. */
  changes?: (order: Order, profileId: string) => Partial<Order>;
};

const isAppointed = ({ appointedId }: Order, profileId: string) => appointedId === profileId;
const isOfferedTo = ({ chosenIds }: Order, profileId: string) => chosenIds.includes(profileId);
const hasReplied = ({ repliedIds }: Order, profileId: string) => repliedIds.includes(profileId);
const without = (ids: string[], profileId: string) => ids.filter((id) => id !== profileId);
const drop = ({ chosenIds }: Order, profileId: string) => ({
  appointedId: null,
  chosenIds: without(chosenIds, profileId),
});

const actions: Action[] = [
  {
    id: 'msngr_cl_p_nazn',
    name: 'Выбрать',
    isOffered: (order, id) => isOpen(order) && hasReplied(order, id),
    changes: (_order, id) => ({ appointedId: id }),
  },
  {
    id: 'msngr_o_pchosen',
    name: 'Предложить заказ',
    isOffered: (order, id) => isOpen(order) && !hasReplied(order, id) && !isOfferedTo(order, id),
    changes: ({ chosenIds }, id) => ({ chosenIds: [...chosenIds, id] }),
  },
  {
    id: 'msngr_o_pchosen0',
    name: 'Отозвать предложение',
    isOffered: (order, id) => isOpen(order) && !hasReplied(order, id) && isOfferedTo(order, id),
    changes: ({ chosenIds }, id) => ({ chosenIds: without(chosenIds, id) }),
  },
  {
    id: 'msngr_p_snyat',
    name: 'Отказаться',
    isOffered: (order, id) => order.status < 30 && isAppointed(order, id),
    changes: drop,
  },
  {
    id: 'msngr_o_otznm0',
    name: 'Расторгнуть договор',
    isOffered: (order, id) => order.status >= 30 && order.status < 40 && isAppointed(order, id),
    changes: drop,
  },
  {
    id: 'msngr_cl_review',
    name: 'Оставить отзыв',
    isOffered: (order, id) => order.status >= 40 && order.status < 90 && isAppointed(order, id),
  },
];

/** Nothing can be done with a specialist who has refused. */
const offeredIn = ({ profileId }: Chat, order: Order): Action[] =>
  order.refusedIds.includes(profileId) ? [] : actions.filter(({ isOffered }) => isOffered(order, profileId));

export const actionsOf = (chat: Chat, order: Order) =>
  offeredIn(chat, order).map(({ changes, id, name }) => ({
    _id: id,
    name,
    nameShort: name,
    chatId: chat.id,
    url: changes ? null : reviewLinkOf(order),
  }));

/** What the action changes in the order. Only what is offered can be done. */
export function changesBy(actionId: string, chat: Chat, order: Order): Partial<Order> {
  const action = offeredIn(chat, order).find(({ id }) => id === actionId);
  if (!action?.changes) throw new Error(`The chat offers no ${actionId}`);
  return action.changes(order, chat.profileId);
}

/** The chat with whoever does the work can't be deleted. */
export const additionalActionsOf = (chat: Chat, order: Order): ChatAdditionalActionItem[] =>
  isAppointed(order, chat.profileId) || chat.isHidden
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
