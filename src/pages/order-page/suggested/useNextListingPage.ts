import { useStore } from 'jotai';
import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useContextAtomValue, useOrderDataContext } from '../store/context';

/** In milliseconds. If the end of the list stays visible, it isn't reported as reached again. */
const ASK_AGAIN_AFTER = 3000;

/** Loads more specialists, one page at a time. A failed page is requested again automatically after a while. */
export function useNextListingPage(): () => void {
  const store = useStore();
  const { page, pages, isFetching, error, refetch } = useOrderDataContext(({ listingTotal }) => listingTotal);
  const failure = useContextAtomValue(({ listingTotal }) => listingTotal.error);
  const ask = usePersistCallback(() => {
    if (store.get(isFetching)) return;
    const last = store.get(page);
    if (store.get(error)) void store.get(refetch).refetch();
    // A page requested only a moment ago doesn't count as loading yet.
    else if (store.get(pages)[last]) store.set(page, last + 1);
  });
  useEffect(() => {
    if (!failure) return undefined;
    const timer = setTimeout(ask, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [failure, ask]);
  return ask;
}
