import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { equalizeArrays, equalizeFields, useDeferredTrue } from '@core/hooks';
import { canShowPrigsByCount } from '@entities/order';
import { useFilterProfilesWithComplain, useListingProfilesQuery } from '@entities/profile';
import { useFreshOnFocus } from '@libs/navigation';
import { updateAtom } from './atoms';
import { useContextAtomValue, useOrderDataContext } from './context';
import { useSetProfile } from './setProfile';

const { getKey } = useListingProfilesQuery;

/** The request's variables, as far as the order is known. */
function useListingVariables() {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  const { zId, gityId, initialPserviceId } = useContextAtomValue(({ order }) => order.main);
  const page = useContextAtomValue(({ listingTotal }) => listingTotal.page);
  return {
    seamlessOrderId: Number(orderId),
    orderId,
    wizardSessionId,
    wizardInput: {
      wizardSession: wizardSessionId,
      pserviceId: initialPserviceId ? Number(initialPserviceId) : undefined,
      projectId: zId ?? '',
      answers: [],
    },
    page,
    geoCityId: gityId ?? 'msk',
  };
}

/** In milliseconds. If suitable specialists take longer to load, the order is shown without them. */
const LONGEST_WAIT = 10_000;

/** Loads more specialists for the order, page by page, and keeps those of all pages in the store. */
export function useListing(): void {
  const store = useStore();
  const { lists, listingTotal } = useOrderDataContext();
  const setProfile = useSetProfile();
  const variables = useListingVariables();
  const { page, wizardSessionId } = variables;
  // Without an order, there is nothing to search for. `order.isFetched` is also true after a failure.
  const hasOrder = useContextAtomValue(({ order }) => order.status) !== null;
  const enabled = hasOrder && Boolean(wizardSessionId);
  const { data, isFetching, isFetched, error, refetch } = useListingProfilesQuery(variables, { enabled });
  useFreshOnFocus(getKey(variables), { enabled });

  const pages = useAtomValue(listingTotal.pages);
  useEffect(() => {
    const answer = data?.vxf?.profiles;
    if (!answer) return;
    const nodes = (answer.edges ?? []).flatMap((edge) => edge?.node ?? []);
    for (const node of nodes) setProfile(node._id, node);
    const ids = nodes.flatMap(({ _id }) => _id || []);
    store.set(listingTotal.pages, (held) => ({ ...held, [page]: ids }));
    store.set(listingTotal.totalCount, answer.totalCount ?? 0);
    store.set(listingTotal.hasNextPage, answer.pageInfo?.hasNextPage ?? false);
  }, [data, page, setProfile, store, listingTotal]);

  const listing = useFilterProfilesWithComplain(Object.values(pages).flat(), (id) => id);
  // The screen decides what to show as soon as everything has loaded, so the list must be ready by then.
  const isListed = !data?.vxf?.profiles || Boolean(pages[page]);
  const isSettled = (hasOrder && !wizardSessionId) || (isFetched && isListed);
  const isLate = useDeferredTrue(enabled && !isSettled, { ms: LONGEST_WAIT });
  useEffect(() => {
    updateAtom({ atom: lists.listing, data: listing, equalize: equalizeArrays, store });
    store.set(listingTotal.hasEnoughElements, canShowPrigsByCount(listing.length));
    if (isSettled || isLate) store.set(listingTotal.isFetched, true);
  }, [listing, isSettled, isLate, lists, listingTotal, store]);
  useEffect(() => {
    store.set(listingTotal.isFetching, isFetching);
    store.set(listingTotal.error, isFetching ? null : error);
    updateAtom({
      atom: listingTotal.refetch,
      data: { refetch },
      equalize: equalizeFields(['refetch']),
      store,
    });
  }, [isFetching, error, refetch, listingTotal, store]);
}
