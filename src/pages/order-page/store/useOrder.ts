import { useStore } from 'jotai';
import { useEffect } from 'react';
import { equalizeArrays } from '@core/hooks';
import { getOrderKey, selectOrder, selectOrderScreenInfo, useOrderById } from '@entities/order';
import { useFilterProfilesWithComplain } from '@entities/profile';
import { useFreshOnFocus } from '@libs/navigation';
import { updateAtom } from './atoms';
import { useContextAtomValue, useOrderDataContext } from './context';
import { useSetMachinery } from './setMachinery';
import { useSetOrder } from './setOrder';
import { useSetProfile } from './setProfile';
import { useLoadState } from './useLoadState';

const subscriptions = { withMachinery: true, withOrderStatus: true, withOrderManagementCenter: true };

/** For example after opening a link to somebody else's order. */
const noSuchOrder = new Error('The server does not know the order');

/** Copies the order into the store whenever the server or the customer changes it. */
export function useOrder(): void {
  const store = useStore();
  const { order, lists } = useOrderDataContext();
  const setMachinery = useSetMachinery();
  const setProfile = useSetProfile();
  const setOrder = useSetOrder();
  const orderId = useContextAtomValue((data) => data.order.orderId);
  const { data, isFetching, error, refetch } = useOrderById({ orderId }, { subscriptions });
  useFreshOnFocus(getOrderKey({ orderId }));

  const prigs = (selectOrder(data)?.machineryItems ?? []).map(({ profile }) => profile._id);
  const allPrigs = useFilterProfilesWithComplain(prigs, (id) => id);
  useEffect(() => {
    if (!data) return;
    const raw = selectOrder(data);
    for (const item of raw?.machineryItems ?? []) {
      setMachinery(item.profile._id, item);
      setProfile(item.profile._id, item.profile);
    }
    updateAtom({ atom: lists.allPrigs, data: allPrigs, equalize: equalizeArrays, store });
    const info = selectOrderScreenInfo(data);
    if (raw && info) setOrder({ data: { ...raw, ...info } });
  }, [data, allPrigs, lists, setMachinery, setProfile, setOrder, store]);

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

/** The wait starts again when the order has loaded. */
export function usePreparing(): void {
  const store = useStore();
  const { order, page } = useOrderDataContext();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const startWaiting = () => {
      clearTimeout(timer);
      timer = setTimeout(() => store.set(page.isPrepared, true), PREPARED_AFTER);
    };
    startWaiting();
    const stop = store.sub(order.isFetched, startWaiting);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [store, order, page]);
}
