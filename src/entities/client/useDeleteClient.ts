import type { MutationOptions } from '@core/gql/operationHooks';
import { logger } from '@core/logger';
import {
  type DeleteClientMutation,
  type DeleteClientMutationVariables,
  useDeleteClientMutation,
} from './api/DeleteClient.generated';
import { useLogout } from './logout';

type Options<Context> = MutationOptions<DeleteClientMutation, DeleteClientMutationVariables | void, Context>;

/** Deletes the account and signs out. An answer may say that the account is still there: look at `deleted`. */
export function useDeleteClient<Context = unknown>(afterLogout: () => unknown, options?: Options<Context>) {
  const logout = useLogout(afterLogout);
  return useDeleteClientMutation<Context>({
    ...options,
    async onSuccess(answer, ...others) {
      if (answer.deleteClient?.deleted) {
        void options?.onSuccess?.(answer, ...others);
        await logout();
      } else {
        logger.error(
          {
            msgData: answer.deleteClient ?? undefined,
            event: { action: 'deleteClient' },
            tags: ['#userClient'],
          },
          'wrong result useDeleteClientMutation',
        );
      }
    },
  });
}
