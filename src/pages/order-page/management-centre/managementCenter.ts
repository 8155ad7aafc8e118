import type { RawOrder } from '@entities/order';

/** The server's advice on an order, and the available actions. */
export type ManagementCenter = NonNullable<RawOrder['orderManagementCenter']>;
export type SmallCardRecord = NonNullable<ManagementCenter['smallCard']>;
export type AdviceRecord = NonNullable<ManagementCenter['cards']>[number];
export type ActionRecord = NonNullable<NonNullable<ManagementCenter['actions']>[number]>;
