import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { attempt } from '@core/logger';
import { deleteToken, getSignedInCustomer, useRtpConnectionSelector } from '@core/network';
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

/** Requests that wait for an earlier one would otherwise be sent in the next customer's name. */
function dropWaitingRequests(queryCache: QueryClient): void {
  const mutations = queryCache.getMutationCache();
  for (const waiting of mutations.findAll({ predicate: ({ state }) => state.isPaused }))
    mutations.remove(waiting);
}

/**
 * Reloads everything without waiting for the responses, which may never come. Without a token, we already know that
 * the server sees a visitor.
 */
async function becomeVisitor(queryCache: QueryClient): Promise<void> {
  void queryCache.resetQueries();
  const queryKey = useClient.getKey();
  await queryCache.cancelQueries({ queryKey });
  queryCache.setQueryData<ClientQuery>(queryKey, { me: { __typename: 'AnonymousUser' } });
}

/**
 * Removes the customer's remaining data from the device and the cache, which is already being reloaded. The ID is
 * missing if the session had already ended.
 */
export type AfterLogout = (queryCache: QueryClient, customerId?: string) => unknown;

/**
 * Ends the session on this device. The token must be removed before everything reloads as a visitor. Every step
 * runs even if another one fails, because none of the customer's data may stay. The failure is thrown at the end.
 */
export async function onLogout(
  queryCache: QueryClient,
  closeConnection: () => void,
  afterLogout: AfterLogout,
): Promise<void> {
  const customerId = await getSignedInCustomer().catch(() => undefined);
  const steps: (() => unknown)[] = [
    sendWhatWaits,
    deleteToken,
    () => dropWaitingRequests(queryCache),
    closeConnection,
    () => becomeVisitor(queryCache),
    () => afterLogout(queryCache, customerId),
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
