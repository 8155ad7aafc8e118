import { deepMerge } from '@core/deepMerge';
import type { OrderByIdQueryVariables } from './api/OrderById.generated';
import type { RawOrder } from './order';

/** Each of these is replaced completely, but only if the update contains a value: null and "" mean no change. */
const replaced = [
  'status',
  'statusDescription',
  'authReviewLink',
  'appointedPrep',
  'machineryStatus',
] as const satisfies (keyof RawOrder)[];

/** What has changed in an order, in the server's format. */
export type OrderUpdate = OrderByIdQueryVariables &
  Partial<Pick<RawOrder, (typeof replaced)[number] | 'orderManagementCenter'>> & {
    machineryItems?: RawOrder['machineryItems'] | null;
    /** May contain only one of its fields. The others stay the same. */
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
  for (const field of replaced)
    if ((update[field] ?? '') !== '') Object.assign(order, { [field]: update[field] });
  if (orderManagementCenter !== undefined)
    Object.assign(order, { orderManagementCenter, managementCenterTime: time });
}
