import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ClientSettingsForZozBannerQuery,
  useClientSettingsForZozBannerQuery,
} from './api/ClientSettingsForZozBanner.generated';

/** Whether the settings offer the way back to the former app. Loaded once in a run of the app. */
export const useClientSettingsForZozBanner = (
  options?: Omit<QueryOptions<ClientSettingsForZozBannerQuery>, 'staleTime'>,
) => useClientSettingsForZozBannerQuery(undefined, { ...options, staleTime: Infinity });

useClientSettingsForZozBanner.getKey = () => useClientSettingsForZozBannerQuery.getKey();
