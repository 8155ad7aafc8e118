import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { attempt } from '@core/logger';
import { useClient } from '@entities/client';
import { useGeoByIp, useUserGeo } from '@entities/geo';
import { checkHasAuthFlow } from '@features/auth';
import { crashReporter } from '@platform/crash-reporter';
import { useCancelQueryByTimeout } from './useCancelQueryByTimeout';

const nameCustomerToCrashReporter = (id: string) =>
  attempt(
    () => crashReporter.setUserId(id),
    { tags: ['@storage'], event: { action: 'setUserId' } },
    'Failed crashlytics.setUserId on splash',
  );

const clientKey = useClient.getKey();
const geoKey = useGeoByIp.getKey();
const withoutCustomer = Promise.resolve(true);

/** The data the app needs to decide which screen to open first. */
export function useAppData() {
  const queryClient = useQueryClient();
  const client = useClient();
  const geo = useGeoByIp();
  const isGeoReady = useUserGeo(({ isReady }) => isReady);
  /** Keeps the promise, because its result would only render the screen once more. */
  const [hasAuthFlow] = useState(checkHasAuthFlow);
  useCancelQueryByTimeout({ queryKey: clientKey, isQueryFetching: client.isFetching });
  useCancelQueryByTimeout({ queryKey: geoKey, isQueryFetching: geo.isFetching });

  // While a retry is running, the previous failure no longer counts.
  const isError = (!client.isFetching && client.error) || (!geo.isFetching && geo.error) || null;
  const isSettled = !client.isPending && !geo.isPending && isGeoReady && !isError;
  const customerId = client.data?.id;
  useEffect(() => {
    if (!isSettled || !customerId) return;
    void hasAuthFlow.then((isUnfinished) => {
      if (!isUnfinished) void nameCustomerToCrashReporter(customerId);
    });
  }, [isSettled, customerId, hasAuthFlow]);

  const reset = usePersistCallback(() => void queryClient.refetchQueries());
  return {
    isLoading: !isSettled,
    isError,
    needAuthFlow: client.data ? hasAuthFlow : withoutCustomer,
    reset,
  };
}
