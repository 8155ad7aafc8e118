import { useRef, useState } from 'react';
import { useDebouncedCallback, usePersistCallback } from '@core/hooks';
import type { AutoSuggestItem } from './suggestions';

export type SuggestionsFetcherOptions<Item> = {
  onSuggestionsRequested: (query: string) => Item[] | Promise<Item[]>;
  /** How many milliseconds to wait after the last letter before searching. */
  debounceTime?: number;
  onError?: (error: unknown) => void;
  /** Shown before the first query. */
  defaultSuggestions?: Item[];
};

/** Suggestions for the typed text. Responses to earlier queries are ignored, in whatever order they arrive. */
export function useSuggestionsFetcher<Item extends AutoSuggestItem>({
  onSuggestionsRequested,
  debounceTime = 0,
  onError,
  defaultSuggestions = [],
}: SuggestionsFetcherOptions<Item>) {
  const [isLoading, setIsLoading] = useState(false);
  const [suggestions, setSuggestions] = useState(defaultSuggestions);
  const latestQuestion = useRef(0);

  const fetchSuggestions = usePersistCallback((query: string) => {
    const answer = onSuggestionsRequested(query);
    const question = ++latestQuestion.current;
    if (!('then' in answer)) {
      setSuggestions(answer);
      setIsLoading(false);
      return;
    }
    const wait = async () => {
      const isLatest = () => question === latestQuestion.current;
      try {
        const items = await answer;
        if (isLatest()) setSuggestions(items);
      } catch (error) {
        onError?.(error);
      } finally {
        if (isLatest()) setIsLoading(false);
      }
    };
    setIsLoading(true);
    void wait();
  });
  const fetchLater = useDebouncedCallback(fetchSuggestions, debounceTime);

  return { isLoading, suggestions, onFetchSuggestions: debounceTime ? fetchLater : fetchSuggestions };
}
