import { useCallback, useEffect, useState } from 'react';
import { useClientQuery } from './api/Client.generated';
import { selectAccountKey } from './client';

type Listener = () => void;

/**
 * Returns a function that registers a listener, which is called for every new account, including the first. Unlike
 * `useClient`, this reloads the customer when the app returns to the foreground, because the native host may have
 * signed in somebody else.
 */
export function useOnAccountChanged(): (listener: Listener) => () => void {
  const { data: accountKey } = useClientQuery(undefined, { select: selectAccountKey });
  const [listeners] = useState(() => new Set<Listener>());

  // Runs after the children's effects, so that listeners registered while mounting are also called.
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
