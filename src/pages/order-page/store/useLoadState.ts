import { useStore } from 'jotai';
import { useEffect } from 'react';
import { equalizeFields } from '@core/hooks';
import { updateAtom } from './atoms';
import type { OrderDataContextValue } from './orderData';

type LoadState = Pick<OrderDataContextValue['order' | 'repliesTotal'], 'isFetched' | 'error' | 'refetch'>;
type Load = {
  hasData: boolean;
  isFetching: boolean;
  error: unknown;
  refetch: () => Promise<unknown>;
};

/** Reports the loading state to the screen, and lets it retry. */
export function useLoadState(state: LoadState, { hasData, isFetching, error, refetch }: Load): void {
  const store = useStore();
  // The first load is also over if it failed, or the screen would wait forever. A retry counts as a first load
  // again.
  const isSettled = hasData || (Boolean(error) && !isFetching);
  useEffect(() => {
    store.set(state.isFetched, isSettled);
    // Loaded content stays on screen, even if refetching it fails.
    store.set(state.error, hasData || isFetching ? null : error);
    // The same function in a new object would render every component with a retry button.
    updateAtom({ atom: state.refetch, data: { refetch }, equalize: equalizeFields(['refetch']), store });
  }, [state, hasData, isFetching, isSettled, error, refetch, store]);
}
