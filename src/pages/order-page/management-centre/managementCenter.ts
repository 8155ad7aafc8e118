import type { RawOrder } from '@entities/order';

/** The server's advice on an order, and the available actions. */
export type ManagementCenter = NonNullable<RawOrder['orderManagementCenter']>;
export type SmallCardRecord = NonNullable<ManagementCenter['smallCard']>;
export type AdviceRecord = NonNullable<ManagementCenter['cards']>[number];
export type ActionRecord = NonNullable<NonNullable<ManagementCenter['actions']>[number]>;

type Answer = { orders?: readonly (Pick<RawOrder, 'orderManagementCenter'> | null)[] | null };

/** Reads it from the response with the order. Undefined if anything is missing. */
export const selectOrderManagement = (answer: Answer | undefined): ManagementCenter | undefined =>
  answer?.orders?.[0]?.orderManagementCenter ?? undefined;
