import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { attempt } from '@core/logger';
import { deleteToken, useRtpConnectionSelector } from '@core/network';
import { crashReporter } from '@platform/crash-reporter';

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

/** Ends the session on this device. The token has to go first, so that everything is loaded again as a visitor. */
export async function onLogout(
  queryCache: QueryClient,
  closeConnection: () => void,
  afterLogout: () => unknown,
): Promise<void> {
  await deleteToken();
  closeConnection();
  queryCache.getMutationCache().clear(); // changes that wait for their turn must not be sent in the next customer's name
  await queryCache.resetQueries();
  await afterLogout();
  await forgetInCrashReports();
}

/** `afterLogout` removes what else the customer left on the device. */
export function useLogout(afterLogout: () => unknown): () => Promise<void> {
  const queryCache = useQueryClient();
  const closeConnection = useRtpConnectionSelector((connection) => connection.closeConnection);
  return useCallback(
    () => onLogout(queryCache, closeConnection, afterLogout),
    [queryCache, closeConnection, afterLogout],
  );
}
