import type { QueryOptions } from '@core/gql/operationHooks';
import { type GetGeoIpInfoQuery, useGetGeoIpInfoQuery } from './api/Cities.generated';
import { selectGeoIpInfoQuery } from './geo';

/** The location of the device's IP address. */
export const useGeoByIp = (options?: Omit<QueryOptions<GetGeoIpInfoQuery>, 'select'>) =>
  useGetGeoIpInfoQuery(undefined, { ...options, select: selectGeoIpInfoQuery });

useGeoByIp.getKey = () => useGetGeoIpInfoQuery.getKey();
useGeoByIp.fetcher = () => useGetGeoIpInfoQuery.fetcher();
