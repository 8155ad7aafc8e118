import { useMemo } from 'react';
import type { QueryOptions } from '@core/gql/operationHooks';
import { useDebounce } from '@core/hooks';
import {
  type GeoSuggestionsQuery,
  type GeoSuggestionsQueryVariables,
  useGeoSuggestionsQuery,
} from './api/GeoSuggestions.generated';
import { createGeoSuggestionsSelector } from './suggestions';

const TYPING_PAUSE = 300;
const FRESH_FOR = 5 * 60 * 1000;

/** What can be chosen for the typed term, asked for once the typing pauses. */
export function useDebouncedGeoSuggestionsQuery(
  variables: GeoSuggestionsQueryVariables,
  currentCountry?: string,
  options?: Omit<QueryOptions<GeoSuggestionsQuery>, 'select'>,
) {
  const term = useDebounce(variables.term, TYPING_PAUSE);
  const select = useMemo(() => createGeoSuggestionsSelector(currentCountry), [currentCountry]);
  return useGeoSuggestionsQuery(
    { ...variables, term },
    // Who opens the list again after a failure wants it to be tried again.
    { select, staleTime: FRESH_FOR, retryOnMount: true, ...options },
  );
}
