import { useQueue } from '@core/hooks';
import { canShowPrigsByCount } from '../machineryOrder';

type Specialist = { profileId: string };

const none: never[] = [];
const compareFunc = ({ profileId }: Specialist) => profileId;
const steps = [3, 5, 8];

/** Reveals specialists a few at a time: the number runs ahead, and their cards follow one by one. */
export function useQueuedPrigs<Item extends Specialist>({
  prigItems,
  queueMode,
}: {
  prigItems: readonly Item[];
  queueMode: boolean;
}): { items: readonly Item[]; counter: number; isQueueEnded: boolean } {
  const items = canShowPrigsByCount(prigItems.length) ? prigItems : none;
  const mode = { compareFunc, skipInitial: !queueMode, enabled: queueMode };
  const { queue: counted } = useQueue({ items, interval: 3000, steps, ...mode });
  const { queue: shown } = useQueue({ items: counted, interval: 500, ...mode });
  if (!queueMode) return { items, counter: items.length, isQueueEnded: true };
  const isQueueEnded = prigItems.length > 0 && shown.length === prigItems.length;
  return { items: shown, counter: counted.length, isQueueEnded };
}
