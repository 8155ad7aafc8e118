import { deepMerge } from '@core/deepMerge';
import type { OrderByIdQueryVariables } from './api/OrderById.generated';
import type { RawOrder } from './order';

/** Each changes as a whole, and only if there is something in the update: null and "" mean no change. */
const replaced = [
  'status',
  'statusDescription',
  'authReviewLink',
  'appointedPrep',
  'machineryStatus',
] as const satisfies (keyof RawOrder)[];

/** What has changed in an order, in the server's own form. */
export type OrderUpdate = OrderByIdQueryVariables &
  Partial<Pick<RawOrder, (typeof replaced)[number] | 'orderManagementCenter'>> & {
    machineryItems?: RawOrder['machineryItems'] | null;
    /** May hold one of its fields only: the others stay. */
    processingDescriptionBlock?: {
      toggleBO?: { isPublished?: boolean | null; canChangeToBo?: boolean | null } | null;
    } | null;
  };

/** Changes `order`. `time` is when the update arrived. */
export function applyUpdate(order: RawOrder, update: OrderUpdate, time: number): void {
  const { processingDescriptionBlock, machineryItems, orderManagementCenter } = update;
  if (processingDescriptionBlock)
    order.processingDescriptionBlock = deepMerge(
      order.processingDescriptionBlock ?? { toggleBO: null },
      processingDescriptionBlock,
    );
  if (machineryItems) order.machineryItems = machineryItems;
  for (const field of replaced) if (update[field]) Object.assign(order, { [field]: update[field] });
  if (orderManagementCenter !== undefined)
    Object.assign(order, { orderManagementCenter, managementCenterTime: time });
}
