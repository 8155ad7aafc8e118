import type { MachineryItemInfo } from './machinery';

type Sortable = { profileId: string } & Partial<Pick<MachineryItemInfo, 'status' | 'statusChangeTime'>>;

const ranks: Readonly<Record<string, number>> = { writing: 3, viewing: 3, viewed: 2, sent: 1 };
const rankOf = ({ status }: Sortable) => ranks[status ?? ''] ?? 0;

const timeOf = ({ statusChangeTime }: Sortable) => statusChangeTime ?? 0;

/** The specialists who are doing most with the order come first, and among equals the most recent. */
export const sortMachineryItems = (a: Sortable, b: Sortable): number =>
  rankOf(b) - rankOf(a) || timeOf(b) - timeOf(a);

/** Showing fewer specialists than this would look discouraging. */
const ENOUGH_SPECIALISTS = 3;
export const canShowPrigsByCount = (count: number): boolean => count >= ENOUGH_SPECIALISTS;
