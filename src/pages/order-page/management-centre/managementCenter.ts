import type { RawOrder } from '@entities/order';

/** What the server advises on an order, and what can be done with it. */
export type ManagementCenter = NonNullable<RawOrder['orderManagementCenter']>;
export type SmallCardRecord = NonNullable<ManagementCenter['smallCard']>;
export type AdviceRecord = NonNullable<ManagementCenter['cards']>[number];
export type ActionRecord = NonNullable<NonNullable<ManagementCenter['actions']>[number]>;
