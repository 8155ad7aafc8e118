import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ClientSettingsForZozBannerQuery,
  useClientSettingsForZozBannerQuery,
} from './api/ClientSettingsForZozBanner.generated';

/** Whether the settings offer the way back to the former app. Asked for once a session. */
export const useClientSettingsForZozBanner = (
  options?: Omit<QueryOptions<ClientSettingsForZozBannerQuery>, 'staleTime'>,
) => useClientSettingsForZozBannerQuery(undefined, { ...options, staleTime: Infinity });

useClientSettingsForZozBanner.getKey = () => useClientSettingsForZozBannerQuery.getKey();
