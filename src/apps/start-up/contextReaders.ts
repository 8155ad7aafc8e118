import { setAccountQueries } from '@core/logger';
import { type ClientQuery, selectClient, useClient } from '@entities/client';
import {
  type GetGeoByIdQuery,
  type GetGeoIpInfoQuery,
  selectGeoById,
  selectGeoIpInfoQuery,
  useGetGeoByIdQuery,
  useGeoByIp,
} from '@entities/geo';

/** Lets log entries and analytics include who and where the customer is. */
export const handInContextReaders = (): void =>
  setAccountQueries({
    account: {
      queryKey: useClient.getKey(),
      queryFn: () => useClient.fetcher()(),
      select: (answer: ClientQuery) => ({ type: answer.me?.__typename, client: selectClient(answer) }),
    },
    ipPlace: {
      queryKey: useGeoByIp.getKey(),
      queryFn: () => useGeoByIp.fetcher()(),
      select: (answer: GetGeoIpInfoQuery) => selectGeoIpInfoQuery(answer),
    },
    city: (id) => ({
      queryKey: useGetGeoByIdQuery.getKey({ id }),
      queryFn: () => useGetGeoByIdQuery.fetcher({ id })(),
      select: (answer: GetGeoByIdQuery) => selectGeoById(answer),
    }),
  });
