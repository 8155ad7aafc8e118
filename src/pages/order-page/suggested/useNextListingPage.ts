import { useStore } from 'jotai';
import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useContextAtomValue, useOrderDataContext } from '@entities/order-store';

/** A list whose end stays in sight does not reach it anew. */
const ASK_AGAIN_AFTER = 3000;

/** Asks for further specialists, one page at a time. A page that has failed is asked for again, after a while by itself. */
export function useNextListingPage(): () => void {
  const store = useStore();
  const { page, pages, isFetching, error, refetch } = useOrderDataContext(({ listingTotal }) => listingTotal);
  const failure = useContextAtomValue(({ listingTotal }) => listingTotal.error);
  const ask = usePersistCallback(() => {
    if (store.get(isFetching)) return;
    const last = store.get(page);
    if (store.get(error)) void store.get(refetch).refetch();
    // A page that was asked for a moment ago does not count as being fetched yet.
    else if (store.get(pages)[last]) store.set(page, last + 1);
  });
  useEffect(() => {
    if (!failure) return undefined;
    const timer = setTimeout(ask, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [failure, ask]);
  return ask;
}
