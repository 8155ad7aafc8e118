import { type Atom, useStore } from 'jotai';
import { type ReactNode, useState } from 'react';
import { OrderDataContext, useContextAtomValue } from './context';
import { createOrderData, type OrderDataContextValue, type OrderRoute } from './orderData';
import { useListing } from './useListing';
import { useMarkedProfilesOfViewing, useMarkedProfilesOfWriting } from './useMarkedProfiles';
import { useViewing, useWriting } from './useMarks';
import { OrderDataContextInnerPreparing, useOrder } from './useOrder';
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
const OrderDataContextInnerReplies = sync(useReplies);
const OrderDataContextInnerUnreadMessages = sync(useUnreadMessages);
const OrderDataContextInnerViewing = sync(useViewing);
const OrderDataContextInnerViewingProfiles = syncMarked(
  ({ lists }) => lists.viewingAll,
  useMarkedProfilesOfViewing,
);
const OrderDataContextInnerWriting = sync(useWriting);
const OrderDataContextInnerWritingProfiles = syncMarked(
  ({ lists }) => lists.writingAll,
  useMarkedProfilesOfWriting,
);

/** Provides an order's screen with its store, in the surrounding jotai provider, and keeps the store up to date. */
export function OrderDataContextWrapper({ children, ...route }: OrderRoute & { children: ReactNode }) {
  const store = useStore();
  const [data] = useState(() => createOrderData(route, store));
  return (
    <OrderDataContext value={data}>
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
      {children}
    </OrderDataContext>
  );
}
