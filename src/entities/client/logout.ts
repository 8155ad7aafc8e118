import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { attempt } from '@core/logger';
import { deleteToken, useRtpConnectionSelector } from '@core/network';
import { crashReporter } from '@platform/crash-reporter';
import type { ClientQuery } from './api/Client.generated';
import { sendWhatWaits } from './beforeLogout';
import { useClient } from './useClient';

const forgetInCrashReports = () =>
  attempt(
    () => crashReporter.setUserId(''),
    {
      tags: ['@storage', '#userClient'],
      event: { action: 'setUserId' },
      msgData: { fromSection: 'logout' },
    },
    'Failed crashlytics.setUserId on logout',
  );

/**
 * Loads everything anew. Nobody waits for the answers, which may never come: without a token it is known already that
 * the server sees a visitor.
 */
async function becomeVisitor(queryCache: QueryClient): Promise<void> {
  void queryCache.resetQueries();
  const queryKey = useClient.getKey();
  await queryCache.cancelQueries({ queryKey });
  queryCache.setQueryData<ClientQuery>(queryKey, { me: { __typename: 'AnonymousUser' } });
}

/** Removes what else the customer has left on the device, and in the cache, which is being loaded anew by then. */
export type AfterLogout = (queryCache: QueryClient) => unknown;

/**
 * Ends the session on this device. The token has to go before everything is loaded again, as a visitor. A step
 * that fails stops none of the others, because nothing of the customer may stay; its failure is thrown at the end.
 */
export async function onLogout(
  queryCache: QueryClient,
  closeConnection: () => void,
  afterLogout: AfterLogout,
): Promise<void> {
  const steps: (() => unknown)[] = [
    sendWhatWaits,
    deleteToken,
    closeConnection,
    () => becomeVisitor(queryCache),
    () => afterLogout(queryCache),
  ];
  const failures: unknown[] = [];
  for (const step of steps)
    try {
      await step();
    } catch (error) {
      failures.push(error);
    }
  await forgetInCrashReports();
  if (failures.length > 0) throw failures[0];
}

export function useLogout(afterLogout: AfterLogout): () => Promise<void> {
  const queryCache = useQueryClient();
  const closeConnection = useRtpConnectionSelector((connection) => connection.closeConnection);
  return useCallback(
    () => onLogout(queryCache, closeConnection, afterLogout),
    [queryCache, closeConnection, afterLogout],
  );
}
