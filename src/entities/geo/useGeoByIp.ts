import type { QueryOptions } from '@core/gql/operationHooks';
import { type GetGeoIpInfoQuery, useGetGeoIpInfoQuery } from './api/Cities.generated';
import { selectGeoIpInfoQuery } from './geo';

/** The place that the device's network address belongs to. */
export const useGeoByIp = (options?: Omit<QueryOptions<GetGeoIpInfoQuery>, 'select'>) =>
  useGetGeoIpInfoQuery(undefined, { ...options, select: selectGeoIpInfoQuery });

useGeoByIp.getKey = () => useGetGeoIpInfoQuery.getKey();
useGeoByIp.fetcher = () => useGetGeoIpInfoQuery.fetcher();
