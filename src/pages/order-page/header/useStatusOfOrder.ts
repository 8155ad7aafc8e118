import { getTitleForSimpleStatus } from '@entities/order';
import { useContextAtomValue, useContextMapAtomValueNullable } from '../store/context';

/** What is known about a specialist. This may be nothing until the replies have loaded. */
export function useSpecialist(id: string | undefined) {
  const dependencies = [useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched)];
  const banned = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, id, dependencies);
  const name = useContextMapAtomValueNullable(({ profiles }) => profiles.fullName, id, dependencies);
  const main = useContextMapAtomValueNullable(({ profiles }) => profiles.main, id, dependencies);
  if (!id) return undefined;
  return { isBanned: banned?.isBanned ?? false, fullName: name?.fullName, avatar: main?.avatar ?? '' };
}

/** The first specialist the customer offered the order to. */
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
