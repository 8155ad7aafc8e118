import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { logger } from '@core/logger';
import { deleteToken } from '@core/network';
import { useRtpConnectionSelector } from '@core/socket';
import { crashReporter } from '@platform/crash-reporter';

function forgetInCrashReports(): void {
  try {
    crashReporter.setUserId('');
  } catch (error) {
    logger.error(
      {
        error,
        tags: ['@storage', '#userClient'],
        event: { action: 'setUserId' },
        msgData: { fromSection: 'logout' },
      },
      'Failed crashlytics.setUserId on logout',
    );
  }
}

/** Ends the session on this device. The order matters: what is asked for again is asked without a token. */
export async function onLogout(
  queryCache: QueryClient,
  closeConnection: () => void,
  afterLogout: () => unknown,
): Promise<void> {
  await deleteToken();
  closeConnection();
  await queryCache.resetQueries();
  await afterLogout();
  forgetInCrashReports();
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
