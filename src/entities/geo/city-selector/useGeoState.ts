import { useState } from 'react';
import { useThrottledCallback } from '@core/hooks';
import { getFailureMessage, isAbortError } from '@core/network';
import { showFailure } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';
import { type GeoSuggestionItem, getSuggestionItemKey } from '../suggestions';

type Options = {
  initialValue?: string;
  initialSelectedGeo?: GeoChoice;
  onGeoSelected?: (item: GeoSuggestionItem) => void;
};

/**
 * In milliseconds. A choice closes the list, and the second tap of a double tap would hit another row as it slides
 * past.
 */
const CLOSING = 1000;

/** The typed text and the selected place while the customer chooses a city. */
export function useGeoState({ initialValue, initialSelectedGeo, onGeoSelected }: Options) {
  const [term, setTerm] = useState(initialValue);
  const [selectedKey, setSelectedKey] = useState<string | number | undefined>(
    () => initialSelectedGeo && getSuggestionItemKey(initialSelectedGeo),
  );

  const handleSuggestionSelected = useThrottledCallback(
    (itemKey: string | number, item: GeoSuggestionItem) => {
      setSelectedKey(itemKey);
      onGeoSelected?.(item);
    },
    CLOSING,
  );
  function handleError(error: unknown): void {
    if (isAbortError(error)) return;
    // The server's messages are written for customers, but connection errors aren't.
    showFailure(Array.isArray(error) ? getFailureMessage(error) : undefined);
  }
  return { term, setTerm, selectedKey, handleSuggestionSelected, handleError };
}
