import { buildLocalEventContextHelpers } from '@core/event-bus';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { createUseChatAdditionalAction } from '@entities/order-chats';

const { modifyMutation } = buildLocalEventContextHelpers();

/** Runs an action from the menu of an order's chat. This may change the order. */
export const useOrderChatAdditionalAction = createUseChatAdditionalAction(modifyMutation, {
  processResult({ data, variables, publish }) {
    const queryKey = useOrderChatAdditionalAction.getKey();
    logger.info({ msgData: { data, variables, queryKey } }, 'useOrderChatAdditionalAction');
    void publish?.('order:refetch', { orderId: variables.relValue });
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    const queryKey = useOrderChatAdditionalAction.getKey();
    logger.error({ error, msgData: { variables, queryKey } }, 'useOrderChatAdditionalAction');
  },
});
