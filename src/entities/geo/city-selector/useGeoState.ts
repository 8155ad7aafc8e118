import { useState } from 'react';
import { useThrottledCallback } from '@core/hooks';
import { getFailureMessage, isUselessError } from '@core/network';
import { showFailure } from '@libs/uikit-rn';
import type { GeoChoice } from '../geo';
import { type GeoSuggestionItem, getSuggestionItemKey } from '../suggestions';

type Options = {
  initialValue?: string;
  initialSelectedGeo?: GeoChoice;
  onGeoSelected?: (item: GeoSuggestionItem) => void;
};

/** Milliseconds. A choice closes the list: the second tap of a double tap would hit a row that is sliding by. */
const CLOSING = 1000;

/** What is typed and what is marked while a city is being chosen. */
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
    if (isUselessError(error)) return;
    // The server's messages are written for customers, those of a broken connection are not.
    showFailure(Array.isArray(error) ? getFailureMessage(error) : undefined);
  }
  return { term, setTerm, selectedKey, handleSuggestionSelected, handleError };
}
