import { useStore } from 'jotai';
import { type ReactNode, useState } from 'react';
import { OrderDataContext } from './context';
import { createOrderData, type OrderRoute } from './orderData';
import { useListing } from './useListing';
import { useMarkedProfilesOfViewing, useMarkedProfilesOfWriting } from './useMarkedProfiles';
import { useViewing, useWriting } from './useMarks';
import { OrderDataContextInnerPreparing, useOrder } from './useOrder';
import { usePinnedReplies, useReplies, useUnreadMessages } from './useReplies';

/** Each sync has a component of its own, so that news for one does not run the others. */
const sync = (useSync: () => void) =>
  function OrderSync() {
    useSync();
    return null;
  };
const OrderDataContextInnerListing = sync(useListing);
const OrderDataContextInnerOrder = sync(useOrder);
const OrderDataContextInnerPinnedReplies = sync(usePinnedReplies);
const OrderDataContextInnerReplies = sync(useReplies);
const OrderDataContextInnerUnreadMessages = sync(useUnreadMessages);
const OrderDataContextInnerViewing = sync(useViewing);
const OrderDataContextInnerViewingProfiles = sync(useMarkedProfilesOfViewing);
const OrderDataContextInnerWriting = sync(useWriting);
const OrderDataContextInnerWritingProfiles = sync(useMarkedProfilesOfWriting);

/** Gives the screen of an order its store, in the jotai provider around it, and keeps that at the truth. */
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
