import { getTitleForSimpleStatus, WAITING_REPLIES_STATUS_TEXT } from '@entities/order';
import { useRunningSpecSearchChange } from '../menu/useChangeSpecSearch';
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

/** The customer has just hidden the order or published it again, and its new status isn't known yet. */
export function useIsChanging(): boolean {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const status = useContextAtomValue(({ order }) => order.status);
  return useRunningSpecSearchChange(orderId, status) !== undefined;
}

const UPDATING = 'Обновляем заказ';

export function useStatusTitle(): string {
  const isChanging = useIsChanging();
  const status = useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus;
  const description = useContextAtomValue(({ order }) => order.status)?.statusDescription;
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  const isBeingPublished = useContextAtomValue(({ order }) => order.isBeingPublished);
  const chosen = useChosenSpecialist();
  if (isChanging) return UPDATING;
  if (description && isBeingPublished && status === 'orderAtWork') return WAITING_REPLIES_STATUS_TEXT;
  return getTitleForSimpleStatus({
    status,
    statusDescription: description || UPDATING,
    chosen,
    isChosenScenario,
  });
}
