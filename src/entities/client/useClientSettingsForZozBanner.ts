import type { QueryOptions } from '@core/gql/operationHooks';
import {
  type ClientSettingsForZozBannerQuery,
  useClientSettingsForZozBannerQuery,
} from './api/ClientSettingsForZozBanner.generated';

/** Whether the settings offer to return to the previous app. Loaded once per launch. */
export const useClientSettingsForZozBanner = (
  options?: Omit<QueryOptions<ClientSettingsForZozBannerQuery>, 'staleTime'>,
) => useClientSettingsForZozBannerQuery(undefined, { ...options, staleTime: Infinity });

useClientSettingsForZozBanner.getKey = () => useClientSettingsForZozBannerQuery.getKey();
