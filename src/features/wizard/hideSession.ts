import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useSetSessionHideForMobileAppBlocksMutation as useGeneratedMutation } from './api/SetSessionHideForMobileAppBlocks.generated';

const { modifyMutation } = buildLocalEventContextHelpers();

/** Deletes a draft. If the server responds but doesn't delete it, this counts as a failure. */
export const useSetSessionHideForMobileAppBlocksMutation = modifyMutation(useGeneratedMutation, {
  processResult({ data }) {
    if (data.setSessionHideForMobileAppBlocks?.success !== true)
      throw new Error('Не удалось удалить черновик заказа');
  },
});
