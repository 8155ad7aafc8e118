import type { MutationOptions } from '@core/gql/operationHooks';
import { logger } from '@core/logger';
import { showFailure } from '@libs/uikit-rn';
import {
  type DeleteClientMutation,
  type DeleteClientMutationVariables,
  useDeleteClientMutation,
} from './api/DeleteClient.generated';
import { type AfterLogout, useLogout } from './logout';

type Options<Context> = MutationOptions<
  DeleteClientMutation,
  DeleteClientMutationVariables | undefined,
  Context
>;

const tellFailure = () => showFailure('Не удалось удалить профиль, попробуйте ещё раз');

/**
 * Deletes the account and signs out. If this fails, the customer sees an error and stays signed in, so only leave
 * the screen if the response says `deleted`.
 */
export function useDeleteClient<Context = unknown>(afterLogout: AfterLogout, options?: Options<Context>) {
  const logout = useLogout(afterLogout);
  return useDeleteClientMutation<Context>({
    onError: tellFailure,
    ...options,
    async onSuccess(answer, ...others) {
      if (answer.deleteClient?.deleted) {
        void options?.onSuccess?.(answer, ...others);
        await logout();
        return;
      }
      tellFailure();
      logger.error(
        {
          msgData: answer.deleteClient ?? undefined,
          event: { action: 'deleteClient' },
          tags: ['#userClient'],
        },
        'wrong result useDeleteClientMutation',
      );
    },
  });
}
