import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import type { QueryOptions } from '@core/gql/operationHooks';
import { useVeltoRoute } from '@libs/navigation';
import type { SummaryQuery } from '../api/Summary.generated';

export const QUERY_KEY = 'Summary';

export type SummaryKey = readonly [typeof QUERY_KEY, string];

type CachedSummaryOptions = {
  /** The order's ID. Without it, this is the summary of the new order on the current screen. */
  extraQueryKey?: string | null;
  options?: QueryOptions<SummaryQuery>;
};

/** Reads the summary that a screen has fetched. Never fetches it. */
export function useCachedSummaryData({ extraQueryKey, options }: CachedSummaryOptions = {}) {
  const { key } = useVeltoRoute();
  const queryKey: SummaryKey = [QUERY_KEY, extraQueryKey || key];
  return useQuery<SummaryQuery>({
    placeholderData: keepPreviousData,
    ...options,
    queryKey,
    queryFn: skipToken,
  });
}
