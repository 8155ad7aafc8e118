import { useRef } from 'react';
import type { MutationOptions } from '@core/gql/operationHooks';
import { attempt, logger } from '@core/logger';
import { getSignedInCustomer } from '@core/network';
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

const tags = ['#userClient'];
const tellFailure = () => showFailure('Не удалось удалить профиль, попробуйте ещё раз');

/**
 * Deletes the account and signs out. If this fails, the customer sees an error and stays signed in, so only leave
 * the screen if the response says `deleted`.
 */
export function useDeleteClient<Context = unknown>(afterLogout: AfterLogout, options?: Options<Context>) {
  const logout = useLogout(afterLogout);
  const deletedId = useRef<string>(undefined);
  return useDeleteClientMutation<Context>({
    onError: tellFailure,
    ...options,
    async onMutate(...given) {
      deletedId.current = await getSignedInCustomer();
      return options?.onMutate?.(...given) as Context;
    },
    async onSuccess(answer, ...others) {
      if (answer.deleteClient?.deleted) {
        void options?.onSuccess?.(answer, ...others);
        const signedInId = await getSignedInCustomer().catch(() => undefined);
        if (signedInId && signedInId !== deletedId.current) return; // somebody else has signed in since
        // The account no longer exists, so this must not look as if deleting it had failed.
        await attempt(
          logout,
          { event: { action: 'logout' }, tags },
          'Failed to sign out of a deleted account',
        );
        return;
      }
      tellFailure();
      logger.error(
        {
          msgData: answer.deleteClient ?? undefined,
          event: { action: 'deleteClient' },
          tags,
        },
        'wrong result useDeleteClientMutation',
      );
    },
  });
}
