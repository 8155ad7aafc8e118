import { useMemo, useState } from 'react';
import { useApiConfig } from '@core/endpoints';
import { logger } from '@core/logger';
import { fetchLoginUrl, fetchWithAuthentication } from '@core/network';
import { useUserGeo } from '@entities/geo';
import { type AuthParams, getDefaultOrderCityId } from '@features/auth';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';

/** Signing out briefly empties the cache. Without the address, the whole app would unmount and start again. */
function useLatest(address: string | undefined): string | undefined {
  const [latest, setLatest] = useState(address);
  if (address && address !== latest) setLatest(address);
  return latest;
}

/** What the sign-in needs from the app. Undefined until the gateway's address is known. */
export function useAuthParams(): AuthParams | undefined {
  const baseUrl = useLatest(useApiConfig().data?.gateEndpoint);
  const defaultOrderCityId = getDefaultOrderCityId(useUserGeo((geo) => geo.networkCityId));
  const navigation = useVeltoNavigation();
  return useMemo(
    () =>
      baseUrl
        ? {
            logger,
            baseUrl,
            defaultOrderCityId,
            fetchOptions: { fetcher: fetchWithAuthentication, loginUrlFetcher: fetchLoginUrl },
            navigation: {
              onExit: () => navigation.goBack(),
              isFocused: () => navigation.isFocused(),
              goToMain: () => navigation.navigate(SCREENS.ROOT.MAIN_SCREEN),
            },
          }
        : undefined,
    [baseUrl, defaultOrderCityId, navigation],
  );
}

export default useAuthParams;
