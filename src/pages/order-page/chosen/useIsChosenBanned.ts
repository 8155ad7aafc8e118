import { useContextAtomValue, useContextMapAtomValueNullable } from '../store/context';

/** For a specialist who is in no list and has no chat, this is only stored in the order. */
export function useIsChosenBanned(): boolean {
  const appointedPrepId = useContextAtomValue(({ order }) => order.appointedPrepId);
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const live = useContextMapAtomValueNullable(({ profiles }) => profiles.banned, appointedPrepId, [
    areRepliesFetched,
  ]);
  const isBannedByOrder = useContextAtomValue(({ order }) => order.isAppointedPrepBanned);
  return live?.isBanned ?? isBannedByOrder;
}
