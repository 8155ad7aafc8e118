import type { QueryOptions } from '@core/gql/operationHooks';
import { type GetGeoplaceByIdQuery, useGetGeoplaceByIdQuery } from './api/Cities.generated';
import { selectGetGeoplaceByIdQuery } from './geo';

/** A district or a metro station, together with its city. */
export const useGeoplaceById = (
  geoplaceId: string | number,
  options?: Omit<QueryOptions<GetGeoplaceByIdQuery>, 'select'>,
) => useGetGeoplaceByIdQuery({ id: `${geoplaceId}` }, { ...options, select: selectGetGeoplaceByIdQuery });
