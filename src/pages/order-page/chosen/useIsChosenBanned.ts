import { selectOrder, useOrderByIdWithoutSubscriptions } from '@entities/order';
import { useContextAtomValue, useContextMapAtomValueNullable } from '../store/context';

type Chosen = { orderId: string; appointedPrepId?: string };

/** For a specialist who is in no list and has no chat, this is only stored in the order. */
export function useIsChosenBanned({ orderId, appointedPrepId }: Chosen): boolean {
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const live = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, appointedPrepId, [
    areRepliesFetched,
  ]);
  const { data: isBannedByOrder = false } = useOrderByIdWithoutSubscriptions(
    { orderId },
    {
      select: (answer) => selectOrder(answer)?.appointedPrep?.profile?.isBanned ?? false,
      notifyOnChangeProps: ['data'],
    },
  );
  return live?.isBanned ?? isBannedByOrder;
}
