import { plural } from '@core/russian';
import type { OrderManagementCenter } from '../answers.generated';
import { times } from '../dates';
import { boostEndsIn, isOpen, type Order, viewsOf } from './orders';

/** The server's advice on an open order. */
function adviceOn(order: Order, now: number) {
  const { isPublished, madeAt, repliedIds } = order;
  if (!isPublished)
    return {
      iconType: 'EYE_CLOSED',
      title: 'Заказ скрыт',
      subtitle: 'Новых откликов не будет',
      text: 'Новых предложений не будет. С теми, кто уже написал, можно переписываться как раньше.',
    };
  if (boostEndsIn(order, now) > 0)
    return {
      iconType: 'LIGHTNING',
      title: 'Заказ выделен',
      subtitleType: 'VIEWS_WITH_BOOST',
      text: 'Он стоит выше других, и специалисты замечают его первым.',
    };
  if (repliedIds.length < 2 && now - madeAt > times.hour)
    return {
      iconType: 'EYE_OPEN_ATTRACTIVE',
      title: 'Мало откликов',
      subtitle: 'Выделите заказ',
      text: 'Выделите заказ, и специалисты увидят его первым.',
      reason: 'FEW_REPLIES',
    };
  return {
    iconType: 'EYE_OPEN',
    title: 'Заказ видят специалисты',
    subtitleType: 'VIEWS',
    text:
      repliedIds.length > 0
        ? 'Первые предложения уже пришли. Нужно больше — выделите заказ, и специалисты увидят его первым.'
        : 'Скоро придут первые предложения.',
  };
}

const plain = (type: string) => ({ __typename: 'OrderManagementCenterDefaultAction' as const, type });

/** Null once a specialist is chosen or the order is cancelled. */
export function managementCenterOf(order: Order, now: number): OrderManagementCenter | null {
  if (!isOpen(order)) return null;
  const { iconType, title, subtitle, subtitleType, text, reason } = adviceOn(order, now);
  const { id, isPublished, wasPublished } = order;
  const wait = boostEndsIn(order, now);
  const views = viewsOf(order);
  const boost = {
    __typename: 'OrderManagementCenterBoostAction' as const,
    type: 'BOOST_ORDER',
    enabled: wait === 0,
    disableDuration: wait === Infinity ? 0 : Math.ceil(wait / 1000),
  };
  const publish = {
    __typename: 'OrderManagementCenterPublicateAction' as const,
    type: 'PUBLICATE_TO_BO',
    viewType: wasPublished ? 'NORMAL' : 'INVITE_OTHER',
  };
  const cancel = plain('CANCEL_ORDER');
  return {
    smallCard: {
      __typename: 'OrderManagementCenterDefaultSmallCard',
      type: 'DEFAULT',
      iconType,
      status: title,
      statusDescription: subtitle,
      statusDescriptionType: subtitleType ?? 'TEXT',
      description: `${views} ${plural(views, 'просмотр', 'просмотра', 'просмотров')}`,
    },
    adviceType: reason ? 'BOOST' : null,
    adviceReason: reason,
    adviceId: reason ? `${id}-${reason}` : null,
    cards: [
      {
        __typename: 'OrderManagementCenterDefaultCard',
        type: 'DEFAULT',
        title,
        iconType: iconType === 'EYE_OPEN' ? 'PREP_LIST' : iconType,
        description: text,
      },
    ],
    actions: isPublished ? [boost, plain('HIDE_FROM_BO'), cancel] : [publish, cancel],
  };
}
