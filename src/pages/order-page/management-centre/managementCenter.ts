import { type RawOrder, selectOrder } from '@entities/order';

/** The server's advice on an order, and the available actions. */
export type ManagementCenter = NonNullable<RawOrder['orderManagementCenter']>;
export type SmallCardRecord = NonNullable<ManagementCenter['smallCard']>;
export type AdviceRecord = NonNullable<ManagementCenter['cards']>[number];
export type ActionRecord = NonNullable<NonNullable<ManagementCenter['actions']>[number]>;

/** Reads it from the response with the order. Undefined if anything is missing. */
export const selectOrderManagement = (
  answer: Parameters<typeof selectOrder>[0],
): ManagementCenter | undefined => selectOrder(answer)?.orderManagementCenter ?? undefined;
