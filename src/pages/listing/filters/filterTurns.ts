import { useIsMutating } from '@tanstack/react-query';
import { createContext, useContext, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { takeTurns } from '@core/takeTurns';
import { useWizardRunMutation } from '@features/wizard';
import { useFetchingWizardFilters } from './localFilters';

type FilterTurns = {
  /** Runs the work after everything requested earlier has finished. */
  takeTurn: (work: () => Promise<unknown>) => void;
  isChanging: boolean;
};

/**
 * Changing a filter sends all answers to its question, so each change must know the result of the previous one. Two
 * simultaneous changes would undo each other.
 */
export function useMakeFilterTurns(): FilterTurns {
  const [inTurn] = useState(takeTurns);
  const [count, setCount] = useState(0);
  const takeTurn = usePersistCallback((work: () => Promise<unknown>) => {
    setCount((before) => before + 1);
    const finish = () => setCount((before) => before - 1);
    inTurn(work)
      .catch(() => {}) // the cache reports it, and the filter shows its former value again
      .finally(finish);
  });
  return { takeTurn, isChanging: count > 0 };
}

export const FilterTurnsContext = createContext<FilterTurns>({ takeTurn() {}, isChanging: false });
export const useFilterTurns = () => useContext(FilterTurnsContext);

const mutationKey = useWizardRunMutation.getKey();

/** False while changes are still being sent, or while the sheet is waiting for their results. */
export function useAreFiltersSettled(): boolean {
  const { isChanging } = useFilterTurns();
  const steps = useIsMutating({ mutationKey });
  const fetches = useFetchingWizardFilters();
  return !isChanging && steps + fetches === 0;
}
