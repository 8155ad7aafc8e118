import { logger } from '@core/logger';
import { GqlError, isUselessError } from '@core/network';
import { useChangeOrderBoStatusMutation } from './api/ChangeOrderBoStatus.generated';
import { modifyMutation } from './eventBus';

const aboutOrder = (variables: { orderId: string }) => ({
  msgData: { variables, queryKey: useChangeOrderBoStatusMutation.getKey() },
  velto: { order: { id: variables.orderId } },
});

/** Shows an order to specialists, or hides it from them. */
export const useChangeOrderBoStatus = modifyMutation(useChangeOrderBoStatusMutation, {
  processResult({ data, variables, publish }) {
    const { msgData, velto } = aboutOrder(variables);
    logger.info({ msgData: { data, ...msgData }, velto }, 'useChangeOrderBoStatusMutation');
    if (!data.changeOrderBoStatus?.success) throw new GqlError(['Result is not success']);
    const { isPublished, orderId } = variables;
    void publish?.('order:update', { orderId, processingDescriptionBlock: { toggleBO: { isPublished } } });
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    logger.error(
      { error, tags: ['#order'], event: { action: 'changeOrderBoStatus' }, ...aboutOrder(variables) },
      'useChangeOrderBoStatusMutation',
    );
  },
});
