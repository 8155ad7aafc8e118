import { useState } from 'react';
import { equalizeArrays } from '@core/hooks';

type TemporalState = { actualValue: readonly string[]; onApply: (value: readonly string[]) => void };

/**
 * What is picked in a sheet before it is applied. It starts as the stored value and follows its changes. A reply of the
 * server that repeats the stored value does not undo what was picked meanwhile.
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
