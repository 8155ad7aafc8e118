import { getTitleForSimpleStatus, WAITING_REPLIES_STATUS_TEXT } from '@entities/order';
import { useContextAtomValue, useContextMapAtomValueNullable } from '../store/context';

/**
 * The first specialist the customer offered the order to. Nothing may be known about them until the replies have
 * loaded.
 */
export function useChosenSpecialist() {
  const [id] = useContextAtomValue(({ lists }) => lists.chosen);
  const dependencies = [useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched)];
  const banned = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, id, dependencies);
  const name = useContextMapAtomValueNullable(({ profiles }) => profiles.fullName, id, dependencies);
  const main = useContextMapAtomValueNullable(({ profiles }) => profiles.main, id, dependencies);
  if (!id) return undefined;
  return { isBanned: banned?.isBanned ?? false, fullName: name?.fullName, avatar: main?.avatar ?? '' };
}

const UPDATING = 'Обновляем заказ';

export function useStatusTitle(): string {
  const status = useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus;
  const description = useContextAtomValue(({ order }) => order.status)?.statusDescription;
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  const isBeingPublished = useContextAtomValue(({ order }) => order.isBeingPublished);
  const chosen = useChosenSpecialist();
  if (description && isBeingPublished && status === 'orderAtWork') return WAITING_REPLIES_STATUS_TEXT;
  return getTitleForSimpleStatus({
    status,
    statusDescription: description || UPDATING,
    chosen,
    isChosenScenario,
  });
}
