import { useSetAtom, useStore } from 'jotai';
import { useEffect } from 'react';
import { equalizeArrays, equalizeFields, useMount } from '@core/hooks';
import { getOrderKey, selectOrder, selectOrderScreenInfo, useOrderById } from '@entities/order';
import { useFilterProfilesWithComplain } from '@entities/profile';
import { useFreshOnFocus } from '@libs/navigation';
import { type Store, updateAtom, updateMapAtom } from './atoms';
import { useContextAtomValue, useOrderDataContext } from './context';
import type { MachineryState, OrderDataContextValue } from './orderData';
import { setOrder } from './setOrder';
import { useSetProfile } from './setProfile';
import { useLoadState } from './useLoadState';

const subscriptions = { withMachinery: true, withOrderStatus: true, withOrderManagementCenter: true };

type MachineryItem = MachineryState & { hasInvitationFromVeer?: boolean | null };

export function setMachinery({
  machinery,
  profileId: key,
  data: { status, statusChangeTime, hasInvitationFromVeer },
  store,
}: Pick<OrderDataContextValue, 'machinery'> & {
  profileId: string;
  data: MachineryItem;
  store: Store;
}): void {
  updateMapAtom({
    map: machinery.main,
    key,
    data: { status, statusChangeTime },
    equalize: equalizeFields(['status', 'statusChangeTime']),
    store,
  });
  updateMapAtom({
    map: machinery.veer,
    key,
    data: { hasInvitationFromVeer },
    equalize: equalizeFields(['hasInvitationFromVeer']),
    store,
  });
}

/** For example after opening a link to somebody else's order. */
const noSuchOrder = new Error('The server does not know the order');

/** Copies the order into the store whenever the server or the customer changes it. */
export function useOrder(): void {
  const store = useStore();
  const context = useOrderDataContext();
  const { order, lists, machinery } = context;
  const setProfile = useSetProfile();
  const orderId = useContextAtomValue((data) => data.order.orderId);
  const { data, isFetching, error, refetch } = useOrderById({ orderId }, { subscriptions });
  useFreshOnFocus(getOrderKey({ orderId }));

  const prigs = (selectOrder(data)?.machineryItems ?? []).map(({ profile }) => profile._id);
  const allPrigs = useFilterProfilesWithComplain(prigs, (id) => id);
  useEffect(() => {
    if (!data) return;
    const raw = selectOrder(data);
    for (const item of raw?.machineryItems ?? []) {
      setMachinery({ machinery, profileId: item.profile._id, data: item, store });
      setProfile(item.profile._id, item.profile);
    }
    updateAtom({ atom: lists.allPrigs, data: allPrigs, equalize: equalizeArrays, store });
    const info = selectOrderScreenInfo(data);
    if (raw && info) setOrder({ ...context, store, data: { ...raw, ...info } });
  }, [data, allPrigs, context, lists, machinery, setProfile, store]);

  const isMissing = data !== undefined && !selectOrder(data);
  useLoadState(order, {
    hasData: data !== undefined && !isMissing,
    isFetching,
    error: isMissing ? noSuchOrder : error,
    refetch,
  });
}

/** How long a new order's screen waits before it shows specialists. */
const PREPARED_AFTER = 3100;

function Preparation() {
  const setPrepared = useSetAtom(useOrderDataContext(({ page }) => page.isPrepared));
  useMount(() => {
    const timer = setTimeout(() => setPrepared(true), PREPARED_AFTER);
    return () => clearTimeout(timer);
  });
  return null;
}

/** The wait starts again when the order has loaded. */
export const OrderDataContextInnerPreparing = () => (
  <Preparation key={String(useContextAtomValue(({ order }) => order.isFetched))} />
);
