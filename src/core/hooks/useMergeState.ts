import { useCallback, useState } from 'react';

/** Returns a record and a function that merges fields into it. */
export function useMergeState<State extends object>(
  initial?: State | (() => State),
): [state: State, merge: (fields: Partial<State>) => void] {
  const [state, setState] = useState<State>(initial ?? ({} as State));
  const merge = useCallback(
    (fields: Partial<State>) => setState((current) => ({ ...current, ...fields })),
    [],
  );
  return [state, merge];
}
