// The filters as the open sheet changes them. The listing and its chips have a copy of their own, which follows only when
// the filters are applied.
import { type DataTag, type QueryClient, useIsFetching, useQuery } from '@tanstack/react-query';
import type { QueryOptions } from '@core/gql/operationHooks';
import {
  useWizardListingFiltersQuery,
  type WizardListingFiltersQuery,
  type WizardListingFiltersQueryVariables,
} from '@features/wizard';

export const wizardFilterLocalQueryKey = ['WizardListingFiltersLocal'] as unknown as DataTag<
  readonly string[],
  WizardListingFiltersQuery
>;

/** One entry for the whole app, whichever listing is asked about. */
export const useWizardFiltersLocalData = <Selected = WizardListingFiltersQuery>(
  variables: WizardListingFiltersQueryVariables,
  options?: QueryOptions<WizardListingFiltersQuery, Selected>,
) =>
  useQuery({
    ...options,
    queryKey: wizardFilterLocalQueryKey,
    queryFn: useWizardListingFiltersQuery.fetcher(variables),
  });

export const readLocalFilters = (queryClient: QueryClient) =>
  queryClient.getQueryData(wizardFilterLocalQueryKey)?.wizardListingFiltersVoverO;

/** How often the entry is being fetched again. The first time doesn't count. */
export const useFetchingWizardFilters = (): number =>
  useIsFetching({
    queryKey: wizardFilterLocalQueryKey,
    predicate: ({ state }) => state.status !== 'pending',
  });
