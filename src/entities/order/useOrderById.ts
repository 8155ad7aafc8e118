import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type OrderByIdQueryVariables,
  subscribeOrderManagementCenterChangedSubscription,
  subscribeOrderPrigsSubscription,
  subscribeOrderStatusSubscription,
} from './api/OrderById.generated';
import { useLiveUpdates } from './eventBus';
import type { OrderAnswer, RawOrder } from './order';
import { useOrderByIdWithoutSubscriptions } from './orderQuery';
import type { OrderUpdate } from './orderUpdate';
import { selectSimpleStatus } from './simpleStatus';

const query = useOrderByIdWithoutSubscriptions;

/** Which updates to receive from the server while the component is mounted. */
type Subscriptions = {
  /** The specialists the order was sent to. */
  withMachinery?: boolean;
  withOrderStatus?: boolean;
  withOrderManagementCenter?: boolean;
};

type Options<Selected> = Omit<QueryOptions<OrderAnswer, Selected>, 'enabled'> & {
  enabled?: boolean;
  subscriptions: Subscriptions;
};

/** Updates ignore these fields, so no subscription may send them. The compiler quotes the text as the reason. */
type Ignored = { [Field in Exclude<keyof RawOrder, keyof OrderUpdate | '_id'>]?: 'add it to orderUpdate.ts' };
/** Each subscription only sends the fields it concerns. */
type Message = { orders: ((Omit<OrderUpdate, 'orderId'> & Ignored) | null)[] | null };

/**
 * An order, kept up to date by the server. All components that read the same order see the updates. If you don't
 * need a subscription, use `useOrderByIdWithoutSubscriptions`, which is three times cheaper.
 */
export function useOrderById<Selected = OrderAnswer>(
  { orderId }: OrderByIdQueryVariables,
  { subscriptions, ...options }: Options<Selected>,
) {
  const { withMachinery = false, withOrderStatus = false, withOrderManagementCenter = false } = subscriptions;
  const { enabled = true } = options;
  const variables = { orderId };
  const live = {
    query,
    variables,
    about: { tags: ['#order'], velto: { order: { id: orderId } } },
    topic: 'order:update' as const,
    toPayload: ({ orders }: Message) => orders?.[0] && { ...orders[0], orderId },
  };
  useLiveUpdates(subscribeOrderPrigsSubscription, variables, { ...live, enabled: enabled && withMachinery });
  useLiveUpdates(subscribeOrderStatusSubscription, variables, {
    ...live,
    enabled: enabled && withOrderStatus,
    beginsWithState: true,
  });
  useLiveUpdates(subscribeOrderManagementCenterChangedSubscription, variables, {
    ...live,
    enabled: enabled && withOrderManagementCenter,
    beginsWithState: true,
    logName: 'orderManagementCenter subscribeOrderManagementCenterChangedSubscription',
  });
  return useOrderByIdWithoutSubscriptions(variables, options);
}

export const useOrderStatus = (orderId: string) =>
  useOrderById({ orderId }, { select: selectSimpleStatus, notifyOnChangeProps: ['data'], subscriptions: {} });
