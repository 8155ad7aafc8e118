import { useState } from 'react';
import { equalizeArrays } from '@core/hooks';

type TemporalState = { actualValue: readonly string[]; onApply: (value: readonly string[]) => void };

/**
 * The selection in a sheet before it is applied. It starts with the stored value and follows its changes. If the
 * server repeats the stored value, the current selection isn't lost.
 */
export function useTemporalState({ actualValue, onApply }: TemporalState) {
  const [seen, setSeen] = useState(actualValue);
  const [value, onChange] = useState(actualValue);
  if (!equalizeArrays(seen, actualValue)) {
    setSeen(actualValue);
    onChange(actualValue);
  }
  return { value, onChange, onApplyTemporalState: () => onApply(value) };
}
