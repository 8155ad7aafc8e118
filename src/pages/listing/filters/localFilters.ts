// The filters as changed in the open sheet. The listing and its chips have their own copy, which is only updated
// when the filters are applied.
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

const load = (variables: WizardListingFiltersQueryVariables) =>
  useWizardListingFiltersQuery.fetcher(variables);

/** A single entry for the whole app, whichever listing it belongs to. */
export const useWizardFiltersLocalData = <Selected = WizardListingFiltersQuery>(
  variables: WizardListingFiltersQueryVariables,
  options?: QueryOptions<WizardListingFiltersQuery, Selected>,
) =>
  useQuery({
    ...options,
    queryKey: wizardFilterLocalQueryKey,
    queryFn: load(variables),
  });

export const readLocalFilters = (queryClient: QueryClient) =>
  queryClient.getQueryData(wizardFilterLocalQueryKey)?.wizardListingFiltersVoverO;

/** The number of refetches in progress. The first fetch doesn't count. */
export const useFetchingWizardFilters = (): number =>
  useIsFetching({
    queryKey: wizardFilterLocalQueryKey,
    predicate: ({ state }) => state.status !== 'pending',
  });
