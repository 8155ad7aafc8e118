import { useEffect } from 'react';
import {
  getOrderProfileStatusFiltered,
  type MachineryItemInfo,
  type OrderProfileStatus as OrderProfileStatusInfo,
  type OrderProfileStatusType,
  selectMachineryItemsMap,
  useOrderById,
  useViewingPreps,
} from '@entities/order';
import { selectReplyByProfileId, useMessengerChats, useWritingZayavkas } from '@entities/order-chats';
import { selectSimpleProfileWithOrderFields, useSimpleProfileWithOrderFieldsQuery } from '@entities/profile';
import { useFreshOnFocus } from '@libs/navigation';

/** Only these statuses need the specialist's data from the server. */
const typesOfSpecialist: readonly OrderProfileStatusType[] = [
  'online',
  'wasOnline',
  'refusedOrder',
  'chosen',
  'sentZayavka',
];
const { getKey: getSpecialistKey } = useSimpleProfileWithOrderFieldsQuery;
const noItems: Record<string, MachineryItemInfo> = {};
const notifyOnChangeProps: ('data' | 'isFetched')[] = ['data', 'isFetched'];

type Options = { orderId?: string; profileId: string; excludeTypes: readonly OrderProfileStatusType[] };

/** The specialist's current status in the order. Null if it is unknown, or if there is nothing to show. */
export function useOrderProfileStatusInfo({
  orderId = '',
  profileId,
  excludeTypes,
}: Options): OrderProfileStatusInfo | null {
  const hasOrder = orderId !== '';
  const { data: reply, isFetched: areChatsFetched } = useMessengerChats(
    { relType: 'ORDER', relValue: orderId },
    {
      select: (answer) => selectReplyByProfileId(answer, profileId),
      enabled: hasOrder,
      notifyOnChangeProps,
      subscriptions: { withActual: true, withProfileStatus: true },
    },
  );
  const { data: items = noItems, isFetched: isOrderFetched } = useOrderById(
    { orderId },
    {
      select: selectMachineryItemsMap,
      enabled: hasOrder,
      notifyOnChangeProps,
      subscriptions: { withMachinery: true },
    },
  );
  const ofSpecialist = { profileId, orderId: orderId || '0' };
  const needsSpecialist = !typesOfSpecialist.every((type) => excludeTypes.includes(type));
  const {
    data: specialist,
    isFetched: isSpecialistFetched,
    refetch,
  } = useSimpleProfileWithOrderFieldsQuery(ofSpecialist, {
    select: selectSimpleProfileWithOrderFields,
    enabled: needsSpecialist,
    notifyOnChangeProps,
  });
  useFreshOnFocus(getSpecialistKey(ofSpecialist), { enabled: needsSpecialist });
  // The order is updated immediately when the specialist is chosen or refuses. The specialist's data isn't.
  const item = items[profileId];
  const isOutdated =
    specialist && item
      ? specialist.isChosenForOrder !== item.profileIsChosenForOrder ||
        specialist.isRefusedOrder !== item.profileIsRefusedOrder
      : false;
  useEffect(() => {
    if (isOutdated) void refetch();
  }, [isOutdated, refetch]);

  const isWritingZayavka = useWritingZayavkas(orderId).has(profileId);
  const isViewingOrder = useViewingPreps(orderId, items, isOrderFetched).has(profileId);

  const isKnown = areChatsFetched && isOrderFetched && (isSpecialistFetched || !needsSpecialist);
  if (!hasOrder || !isKnown) return null;
  const isViewedOrder = item?.status === 'viewed';
  // The chat may contain a reply before the order knows about it.
  const wroteLast = Boolean(reply?.lastMessage) && reply?.lastMessage?.authorId === reply?.profileChatUserId;
  return getOrderProfileStatusFiltered({
    hasNonEmptyChat: Boolean(reply?.lastMessageId),
    hasZayavka: specialist?.hasZayavkaForOrder || wroteLast,
    isWritingZayavka,
    isViewingOrder,
    isViewedOrder,
    viewedOrderTime: isViewedOrder ? item.statusChangeTime : 0,
    gotOrder: item?.hasInvitationFromVeer,
    isOnline: specialist?.isOnline ?? true,
    onlineStatusText: specialist?.onlineStatusText,
    isChosenForOrder: specialist?.isChosenForOrder,
    isRefusedOrder: specialist?.isRefusedOrder,
    excludeTypes,
  });
}
