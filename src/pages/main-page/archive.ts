import { buildLocalEventContextHelpers } from '@core/event-bus';
import type { MutationHook } from '@core/gql/operationHooks';
import { GqlError } from '@core/network';
import {
  type AddOrderToArchiveMutation,
  type AddOrderToArchiveMutationVariables,
  useAddOrderToArchiveMutation,
} from './api/AddOrderToArchive.generated';
import {
  type RemoveOrderFromArchiveMutation,
  type RemoveOrderFromArchiveMutationVariables,
  useRemoveOrderFromArchiveMutation,
} from './api/RemoveOrderFromArchive.generated';

/** The server ignores the city. It identifies the main screen that shows the order. */
type InCity = { geoCityId: string };

const { modifyMutation } = buildLocalEventContextHelpers();

function checkSuccess(answer: { success: boolean | null } | null): void {
  if (answer?.success !== true) throw new GqlError(['Result is not success']);
}

export const useAddOrderToArchive = modifyMutation(
  useAddOrderToArchiveMutation as MutationHook<
    AddOrderToArchiveMutation,
    AddOrderToArchiveMutationVariables & InCity
  >,
  {
    processResult({ data, publish, variables: { geoCityId, input } }) {
      checkSuccess(data.addOrderToArchive);
      // The list may have been reloaded before the server had finished.
      void publish?.('orders:archive', { geoCityId, orderIds: input.orderIds });
    },
  },
);

export const useRemoveOrderFromArchive = modifyMutation(
  useRemoveOrderFromArchiveMutation as MutationHook<
    RemoveOrderFromArchiveMutation,
    RemoveOrderFromArchiveMutationVariables & InCity
  >,
  {
    processResult({ data, publish, variables: { geoCityId } }) {
      checkSuccess(data.removeOrderFromArchive);
      void publish?.('main:orders:fetchFromMaster', { geoCityId });
    },
  },
);
