import type { AnalyticsFetcher } from '@core/analytics';
import { selectOrder } from './order';
import { useOrderByIdWithoutSubscriptions } from './orderQuery';

/** The order's fields that are added to an event. */
export type SeamlessOrderBase = {
  order_id: string;
  seamless_gity_id: string | null;
  seamless_start_pservice_id?: string;
  seamless_z_id?: string | null;
};

/** If the order can't be loaded, the event is sent without its fields. */
export const orderAnalyticsFetcher =
  (orderId: string | undefined): AnalyticsFetcher =>
  async ({ queryClient }): Promise<SeamlessOrderBase | object> => {
    if (!queryClient) throw new Error('No fetcher context');
    if (!orderId) return {};
    const variables = { orderId };
    const answer = await queryClient
      .fetchQuery({
        queryKey: useOrderByIdWithoutSubscriptions.getKey(variables),
        queryFn: useOrderByIdWithoutSubscriptions.fetcher(variables),
        staleTime: 'static',
      })
      .catch(() => undefined); // the query reports its failures itself
    const order = selectOrder(answer);
    if (!order) return {};
    const projectId = order.initialPservice?.project?._id;
    return {
      order_id: orderId,
      seamless_gity_id: order.city?.gityId ?? '',
      seamless_start_pservice_id: order.initialPservice?._id ?? '',
      ...(projectId && { seamless_z_id: projectId }),
    };
  };
