import { useIsMutating } from '@tanstack/react-query';
import { createElement } from 'react';
import { buildLocalEventContextHelpers } from '@core/event-bus';
import { logger } from '@core/logger';
import { GqlError, isUselessError } from '@core/network';
import { showToast } from '@libs/uikit-rn';
import { OrderToast } from '../../menu/OrderToast';
import { useActualizeOrderMutation } from './api/ActualizeOrder.generated';

const { modifyMutation } = buildLocalEventContextHelpers();

const aboutOrder = (variables: { orderId: string }) => ({
  msgData: { variables, queryKey: useActualizeOrderMutation.getKey() },
  velto: { order: { id: variables.orderId } },
});

const useActualizeOrderByID = modifyMutation(useActualizeOrderMutation, {
  processResult({ data, variables }) {
    const { msgData, velto } = aboutOrder(variables);
    logger.info({ msgData: { data, ...msgData }, velto }, 'useActualizeOrderMutation');
    if (!data.actualizeOrder?.success) throw new GqlError(['Result is not success']);
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    logger.error(
      { error, tags: ['#order'], event: { action: 'actualizeOrder' }, ...aboutOrder(variables) },
      'useActualizeOrderMutation',
    );
  },
});

/** Makes an order stand out among others for a while. If that fails, the customer has already been told. */
export function useActualizeOrder(orderId: string): (buttonValue: string) => Promise<void> {
  const { mutateAsync } = useActualizeOrderByID({
    onError: () => showToast(createElement(OrderToast, null, 'Ошибка буста заказа')),
  });
  return async (buttonValue) => {
    await mutateAsync({ orderId, buttonValue });
  };
}

const mutationKey = useActualizeOrderByID.getKey();

/** Whether the order is being boosted now, even if another screen has started it. */
export const useIsBoosting = (orderId: string): boolean =>
  useIsMutating({
    mutationKey,
    predicate: ({ state }) => (state.variables as { orderId?: string } | undefined)?.orderId === orderId,
  }) > 0;
