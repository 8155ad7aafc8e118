import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useSetSessionHideForMobileAppBlocksMutation as useGeneratedMutation } from './api/SetSessionHideForMobileAppBlocks.generated';

const { modifyMutation } = buildLocalEventContextHelpers();

/** Throws a draft away. A server that answers and doesn't do it counts as a failure. */
export const useSetSessionHideForMobileAppBlocksMutation = modifyMutation(useGeneratedMutation, {
  processResult({ data }) {
    if (data.setSessionHideForMobileAppBlocks?.success !== true)
      throw new Error('Не удалось удалить черновик заказа');
  },
});
