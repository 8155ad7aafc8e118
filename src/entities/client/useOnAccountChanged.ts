import { useCallback, useEffect, useState } from 'react';
import { useClientQuery } from './api/Client.generated';
import { selectAccountKey } from './client';

type Listener = () => void;

/**
 * Returns a function that registers listeners, which are called for each new account, the first one too. Unlike
 * `useClient` this loads the customer again when the app comes back to the front: the native host may have signed in
 * somebody else.
 */
export function useOnAccountChanged(): (listener: Listener) => () => void {
  const { data: accountKey } = useClientQuery(undefined, { select: selectAccountKey });
  const [listeners] = useState(() => new Set<Listener>());

  // Runs after the effects of the children, so that those who register while mounting are called too.
  useEffect(() => {
    if (accountKey) for (const listener of listeners) listener();
  }, [accountKey, listeners]);

  return useCallback(
    (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    [listeners],
  );
}
