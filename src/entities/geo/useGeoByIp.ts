import type { QueryOptions } from '@core/gql/operationHooks';
import { type GetGeoIpInfoQuery, useGetGeoIpInfoQuery } from './api/Cities.generated';
import { selectGeoIpInfoQuery } from './geo';

/** Where the device's network address is. */
export const useGeoByIp = (options?: Omit<QueryOptions<GetGeoIpInfoQuery>, 'select'>) =>
  useGetGeoIpInfoQuery(undefined, { ...options, select: selectGeoIpInfoQuery });

useGeoByIp.getKey = () => useGetGeoIpInfoQuery.getKey();
