// The only cached record of each order. Only the handlers here change it: to report a change, publish it.
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { type OrderByIdQueryVariables, useOrderByIdQuery } from './api/OrderById.generated';
import { modifyQuery } from './eventBus';
import { type OrderAnswer, type RawOrder, selectOrder } from './order';
import { applyUpdate, type OrderUpdate } from './orderUpdate';

declare module '@core/event-bus/topics' {
  interface Topics {
    'order:update': OrderUpdate;
    'order:refetch': OrderByIdQueryVariables;
    'order:invalidate': OrderByIdQueryVariables;
  }
}

const asAnswered = (order: RawOrder): RawOrder => ({
  ...order,
  managementCenterTime: Date.now(),
  answeredStatus: order.status,
});

/** Reads the order without subscribing to the server. Only events published in the app update it. */
export const useOrderByIdWithoutSubscriptions = modifyQuery<OrderAnswer, OrderByIdQueryVariables>(
  useOrderByIdQuery,
  {
    async processResult({ data, variables, publish }) {
      const queryKey = useOrderByIdQuery.getKey(variables);
      logger.debug({ msgData: { data, variables, queryKey } }, 'useOrderByIdQuery');
      const processingDescriptionBlock = selectOrder(data)?.processingDescriptionBlock;
      if (processingDescriptionBlock)
        await publish?.('order:update', { ...variables, processingDescriptionBlock });
      return { orders: data.orders && data.orders.map((order) => order && asAnswered(order)) };
    },
    processError({ error, variables }) {
      if (isUselessError(error)) return;
      logger.error(
        {
          error,
          msgData: { variables, queryKey: useOrderByIdQuery.getKey(variables) },
          tags: ['#order'],
          event: { action: 'orderByIdQuery' },
          velto: { order: { id: variables.orderId } },
        },
        'useOrderByIdQuery',
      );
    },
    eventHandler({ subscribe, update, refetch, invalidate }) {
      subscribe('order:update', (news) => {
        const { orderId } = news;
        const time = Date.now();
        logger.debug(
          { msgData: { order: { _id: orderId }, newData: news }, velto: { order: { id: orderId } } },
          'useOrderByIdQuery order:update',
        );
        update({ orderId }, (answer) => {
          const order = selectOrder(answer);
          if (order) applyUpdate(order, news, time);
        });
      });
      subscribe('order:refetch', refetch);
      subscribe('order:invalidate', invalidate);
    },
  },
);

export const getOrderKey = useOrderByIdWithoutSubscriptions.getKey;
