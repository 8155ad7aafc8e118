import { useQueryClient } from '@tanstack/react-query';

/**
 * Returns a function for an error view's button to try again. It repeats everything that has failed on the open
 * screens, because what stopped one request has often stopped others, which nobody would repeat.
 */
export function useRefetchFailed(): () => void {
  const cache = useQueryClient();
  return () =>
    void cache.refetchQueries(
      { type: 'active', predicate: ({ state }) => state.status === 'error' },
      { cancelRefetch: false }, // some may already be loading again
    );
}
