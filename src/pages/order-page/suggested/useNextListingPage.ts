import { useStore } from 'jotai';
import { usePersistCallback } from '@core/hooks';
import { useOrderDataContext } from '@entities/order-store';

/** Asks for further specialists, one page at a time. A page that has failed is asked for again. */
export function useNextListingPage(): () => void {
  const store = useStore();
  const { page, pages, isFetching, error, refetch } = useOrderDataContext(({ listingTotal }) => listingTotal);
  return usePersistCallback(() => {
    if (store.get(isFetching)) return;
    const last = store.get(page);
    if (store.get(error)) void store.get(refetch).refetch();
    // A page that was asked for a moment ago does not count as being fetched yet.
    else if (store.get(pages)[last]) store.set(page, last + 1);
  });
}
