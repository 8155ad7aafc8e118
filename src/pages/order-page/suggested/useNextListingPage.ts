import { useStore } from 'jotai';
import { usePersistCallback } from '@core/hooks';
import { useOrderDataContext } from '@entities/order-store';

/** Asks for further specialists, one page at a time. A page that has failed is asked for again. */
export function useNextListingPage(): () => void {
  const store = useStore();
  const { page, isFetching, error, refetch } = useOrderDataContext(({ listingTotal }) => listingTotal);
  return usePersistCallback(() => {
    if (store.get(isFetching)) return;
    // The store hears of the new request only after the next render, and a list may reach its end twice before that.
    store.set(isFetching, true);
    if (store.get(error)) void store.get(refetch).refetch();
    else store.set(page, (last) => last + 1);
  });
}
