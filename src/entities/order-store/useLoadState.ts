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

/** Tells the screen how loading goes, and lets it try again. */
export function useLoadState(state: LoadState, { hasData, isFetching, error, refetch }: Load): void {
  const store = useStore();
  // A first load that has failed is over too, or the screen would wait for ever. Its repetition is a first load again.
  const isSettled = hasData || (Boolean(error) && !isFetching);
  useEffect(() => {
    store.set(state.isFetched, isSettled);
    // What is there stays on the screen, also if it can't be fetched anew.
    store.set(state.error, hasData || isFetching ? null : error);
    // The same function in a new record would draw whoever offers a new try.
    updateAtom({ atom: state.refetch, data: { refetch }, equalize: equalizeFields(['refetch']), store });
  }, [state, hasData, isFetching, isSettled, error, refetch, store]);
}
