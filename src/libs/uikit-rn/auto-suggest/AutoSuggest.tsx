import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { AutoSuggestView, type AutoSuggestViewProps } from './AutoSuggestView';
import type { OnSuggestionSelected } from './DefaultAutoSuggestItem';
import { type AutoSuggestItem, getSuggestions, type GetSuggestionsOptions } from './suggestions';
import { type SuggestionsFetcherOptions, useSuggestionsFetcher } from './useSuggestionsFetcher';

type AutoSuggestProps<Item extends AutoSuggestItem> = Omit<AutoSuggestViewProps<Item>, 'isLoading'> &
  Pick<SuggestionsFetcherOptions<Item>, 'debounceTime' | 'onError'> & {
    initialValue?: string;
    /** The list to search, which is also shown before anything is typed. */
    suggestions?: Item[];
    requestSuggestionsOptions?: GetSuggestionsOptions;
    /** Loads suggestions instead of searching the list. */
    onSuggestionsRequested?: SuggestionsFetcherOptions<Item>['onSuggestionsRequested'];
    onSuggestionSelected: OnSuggestionSelected<Item>;
  };

/** A field with suggestions from a list or from `onSuggestionsRequested`. It manages its own text. */
export function AutoSuggest<Item extends AutoSuggestItem>({
  initialValue = '',
  inputProps,
  suggestions: list,
  requestSuggestionsOptions,
  onSuggestionsRequested,
  debounceTime,
  onError,
  onSuggestionSelected,
  ...props
}: AutoSuggestProps<Item>) {
  const [text, setText] = useState(initialValue);
  const { isLoading, suggestions, onFetchSuggestions } = useSuggestionsFetcher({
    onSuggestionsRequested: (query) =>
      onSuggestionsRequested?.(query) ?? getSuggestions(query, list ?? [], requestSuggestionsOptions),
    debounceTime,
    onError,
    defaultSuggestions: list,
  });
  const select = usePersistCallback<Parameters<OnSuggestionSelected<Item>>, void>((itemKey, item, index) => {
    onSuggestionSelected(itemKey, item, index);
    setText(item.text);
  });
  return (
    <AutoSuggestView
      {...props}
      inputProps={{
        ...inputProps,
        value: text,
        onChangeText(newText) {
          inputProps?.onChangeText?.(newText);
          setText(newText);
          onFetchSuggestions(newText);
        },
      }}
      isLoading={isLoading}
      suggestions={suggestions}
      onSuggestionSelected={select}
    />
  );
}
