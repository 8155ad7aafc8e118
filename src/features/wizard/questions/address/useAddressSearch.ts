import { useState } from 'react';
import { useDeferredTrue, useWhenOnline } from '@core/hooks';
import { useSuggestionsFetcher } from '@libs/uikit-rn';
import type { AddressSuggestItem } from './addresses';

/**
 * In milliseconds: how long to wait after the last letter before searching, and how long a search can take before a
 * loader appears.
 */
const PAUSE = 300;

const nothing: AddressSuggestItem[] = [];

/** What the customer has typed, and the addresses found. Both are still there if they close the search and return. */
export function useAddressSearch(onSuggestionsRequested: (query: string) => Promise<AddressSuggestItem[]>) {
  /** Undefined once something is chosen. */
  const [term, setTerm] = useState<string>();
  const { isLoading, suggestions, onFetchSuggestions } = useSuggestionsFetcher({
    onSuggestionsRequested,
    debounceTime: PAUSE,
  });
  useWhenOnline(() => {
    if (term && suggestions.length === 0) onFetchSuggestions(term);
  });
  return {
    term,
    setTerm,
    search: (text: string) => {
      setTerm(text);
      onFetchSuggestions(text);
    },
    /** The list doesn't change until the next one has loaded. */
    suggestions: term === undefined ? nothing : suggestions,
    isLoading: useDeferredTrue(isLoading, { ms: PAUSE }),
  };
}
