import { useMemo } from 'react';
import type { QueryOptions } from '@core/gql/operationHooks';
import { type QueryCallbacks, useDebounce, useQueryCallbacks } from '@core/hooks';
import {
  type GeoSuggestionsQuery,
  type GeoSuggestionsQueryVariables,
  useGeoSuggestionsQuery,
} from './api/GeoSuggestions.generated';
import { createGeoSuggestionsSelector } from './suggestions';

const TYPING_PAUSE = 300;
const FRESH_FOR = 5 * 60 * 1000;
const { getKey } = useGeoSuggestionsQuery;

/** Places that match the text, loaded when the customer stops typing. */
export function useDebouncedGeoSuggestionsQuery(
  variables: GeoSuggestionsQueryVariables,
  currentCountry?: string,
  {
    onSuccess,
    onError,
    ...options
  }: Omit<QueryOptions<GeoSuggestionsQuery>, 'select'> & QueryCallbacks<GeoSuggestionsQuery> = {},
) {
  const term = useDebounce(variables.term, TYPING_PAUSE);
  const select = useMemo(() => createGeoSuggestionsSelector(currentCountry), [currentCountry]);
  const settled = { ...variables, term };
  useQueryCallbacks(getKey(settled), { onSuccess, onError });
  return useGeoSuggestionsQuery(settled, {
    select,
    staleTime: FRESH_FOR,
    // Only a new search term clears the list. The other variables change with the first letter, before the customer
    // stops typing.
    placeholderData: (answer, query) =>
      (query?.queryKey[1] as GeoSuggestionsQueryVariables | undefined)?.term === term ? answer : undefined,
    ...options,
  });
}
