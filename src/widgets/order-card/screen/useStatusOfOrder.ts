import { getTitleForSimpleStatus } from '@entities/order';
import { useContextAtomValue, useContextMapAtomValueNullable } from '@entities/order-store';

/** What is known of a specialist. Before the replies have come, that may be nothing. */
export function useSpecialist(id: string | undefined) {
  const dependencies = [useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched)];
  const banned = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, id, dependencies);
  const name = useContextMapAtomValueNullable(({ profiles }) => profiles.fullName, id, dependencies);
  const main = useContextMapAtomValueNullable(({ profiles }) => profiles.main, id, dependencies);
  if (!id) return undefined;
  return { isBanned: banned?.isBanned ?? false, fullName: name?.fullName, avatar: main?.avatar ?? '' };
}

/** The first one to whom the customer offered the order. */
export const useChosenSpecialist = () => useSpecialist(useContextAtomValue(({ lists }) => lists.chosen)[0]);

export function useStatusTitle(): string {
  const status = useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus;
  const description = useContextAtomValue(({ order }) => order.status)?.statusDescription;
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  return getTitleForSimpleStatus({
    status,
    statusDescription: description || 'Обновляем заказ',
    chosen: useChosenSpecialist(),
    isChosenScenario,
  });
}
