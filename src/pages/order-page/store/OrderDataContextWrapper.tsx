import { type Atom, useStore } from 'jotai';
import { type ReactNode, useState } from 'react';
import { OrderDataContext, useContextAtomValue } from './context';
import { createOrderData, type OrderDataContextValue, type OrderRoute } from './orderData';
import { useListing } from './useListing';
import { useViewingProfiles, useWritingProfiles } from './useMarkedProfiles';
import { useViewing, useWriting } from './useMarks';
import { useOrder, usePreparing } from './useOrder';
import { usePinnedReplies, useReplies, useUnreadMessages } from './useReplies';

/** Each sync runs in its own component, so that an update for one doesn't run the others. */
const sync = (useSync: () => void) =>
  function OrderSync() {
    useSync();
    return null;
  };

/** For most of the time, nobody is marked as viewing or writing. */
function syncMarked(pick: (data: OrderDataContextValue) => Atom<readonly string[]>, useSync: () => void) {
  const Marked = sync(useSync);
  return () => useContextAtomValue(pick).length > 0 && <Marked />;
}

const OrderDataContextInnerListing = sync(useListing);
const OrderDataContextInnerOrder = sync(useOrder);
const OrderDataContextInnerPinnedReplies = sync(usePinnedReplies);
const OrderDataContextInnerPreparing = sync(usePreparing);
const OrderDataContextInnerReplies = sync(useReplies);
const OrderDataContextInnerUnreadMessages = sync(useUnreadMessages);
const OrderDataContextInnerViewing = sync(useViewing);
const OrderDataContextInnerViewingProfiles = syncMarked(({ lists }) => lists.viewingAll, useViewingProfiles);
const OrderDataContextInnerWriting = sync(useWriting);
const OrderDataContextInnerWritingProfiles = syncMarked(({ lists }) => lists.writingAll, useWritingProfiles);

const OrderDataContextInner = () => (
  <>
    <OrderDataContextInnerListing />
    <OrderDataContextInnerOrder />
    <OrderDataContextInnerPinnedReplies />
    <OrderDataContextInnerPreparing />
    <OrderDataContextInnerReplies />
    <OrderDataContextInnerUnreadMessages />
    <OrderDataContextInnerViewing />
    <OrderDataContextInnerViewingProfiles />
    <OrderDataContextInnerWriting />
    <OrderDataContextInnerWritingProfiles />
  </>
);

/** Provides an order's screen with its store, in the surrounding jotai provider, and keeps the store up to date. */
export function OrderDataContextWrapper({ children, ...route }: OrderRoute & { children: ReactNode }) {
  const store = useStore();
  const [data] = useState(() => createOrderData(route, store));
  return (
    <OrderDataContext value={data}>
      <OrderDataContextInner />
      {children}
    </OrderDataContext>
  );
}
