import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { isNetworkConnectionError } from '@core/network';
import { AutoSuggestWithQuery, TryAgain, useWindowInsets } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';
import type { GeoSuggestionItem } from '../suggestions';
import { useDebouncedGeoSuggestionsQuery } from '../useDebouncedGeoSuggestionsQuery';
import { useGeoState } from './useGeoState';

type ListProps = Omit<
  ComponentProps<typeof AutoSuggestWithQuery<GeoSuggestionItem>>,
  'queryResult' | 'onQueryRequested' | 'onSuggestionSelected' | 'selectedSuggestionKey'
>;
type GeoSuggestProps = ListProps & {
  currentCountry?: string;
  /** The customer's current city or district. */
  initialSelectedGeo?: GeoChoice;
  initialValue?: string;
  onGeoSelected?: (item: GeoSuggestionItem) => void;
  /** Shown below the list if nothing was found or the search failed. */
  wayOn?: ReactNode;
};

/** A searchable list of cities and their districts. */
export function GeoSuggest({
  currentCountry = 'ru',
  initialSelectedGeo,
  initialValue,
  onGeoSelected,
  wayOn,
  inputProps,
  style,
  ListEmptyComponent,
  ...props
}: GeoSuggestProps) {
  const { bottom } = useWindowInsets();
  const { term, setTerm, selectedKey, handleSuggestionSelected, handleError } = useGeoState({
    initialValue,
    initialSelectedGeo,
    onGeoSelected,
  });
  const selected = !term?.trim() && initialSelectedGeo ? toSelected(initialSelectedGeo) : undefined;
  const suggestions = useDebouncedGeoSuggestionsQuery(
    // Clearing the field returns to the initial list, which is still cached.
    { term: term || undefined, geoCountryId: currentCountry, selected },
    currentCountry,
    { onError: handleError },
  );
  const { data, isLoading, isError, error, isFetching, refetch } = suggestions;

  return (
    <>
      <AutoSuggestWithQuery
        {...props}
        inputProps={{
          placeholder: 'Город или регион',
          testID: 'GeoSelectorInput',
          ...inputProps,
          value: term,
          returnKeyType: 'search',
        }}
        queryResult={suggestions}
        onQueryRequested={setTerm}
        selectedSuggestionKey={selectedKey}
        onSuggestionSelected={handleSuggestionSelected}
        style={[styles.view, style]}
        listContainerStyle={{ paddingBottom: bottom }}
        // If the search failed, we don't know that there are no results.
        ListEmptyComponent={
          isError ? (
            <TryAgain
              isTrying={isFetching}
              hideHelpText={!isNetworkConnectionError(error)}
              onPress={() => void refetch()}
            />
          ) : (
            ListEmptyComponent
          )
        }
      />
      {!isLoading && !data?.length && wayOn}
    </>
  );
}

// Lets the list shrink when the keyboard opens, because rows behind the keyboard could not be scrolled into view.
const styles = StyleSheet.create({ view: { minHeight: 0 } });

const toSelected = ({ geoCityId, geoplaceId }: GeoChoice) => ({
  geoCityId,
  geoplaceId: geoplaceId ? `${geoplaceId}` : undefined,
});
