import { useIsMutating } from '@tanstack/react-query';
import { createContext, useContext, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { takeTurns } from '@core/takeTurns';
import { useWizardRunMutation } from '@features/wizard';
import { useFetchingWizardFilters } from './localFilters';

type FilterTurns = {
  /** Runs the work once all that was asked for before is done. */
  takeTurn: (work: () => Promise<unknown>) => void;
  isChanging: boolean;
};

/**
 * Each change of a filter carries all answers of its question, so it has to know what the one before it has left. Two
 * that go out together would undo each other.
 */
export function useMakeFilterTurns(): FilterTurns {
  const [inTurn] = useState(takeTurns);
  const [count, setCount] = useState(0);
  const takeTurn = usePersistCallback((work: () => Promise<unknown>) => {
    setCount((before) => before + 1);
    const finish = () => setCount((before) => before - 1);
    inTurn(work).then(finish, finish); // the cache reports what fails
  });
  return { takeTurn, isChanging: count > 0 };
}

export const FilterTurnsContext = createContext<FilterTurns>({ takeTurn() {}, isChanging: false });
export const useFilterTurns = () => useContext(FilterTurnsContext);

/** Whether the server may still get to know of changes, or the sheet of what they did. */
export function useAreFiltersSettled(): boolean {
  const { isChanging } = useFilterTurns();
  const steps = useIsMutating({ mutationKey: useWizardRunMutation.getKey() });
  const fetches = useFetchingWizardFilters();
  return !isChanging && steps + fetches === 0;
}
