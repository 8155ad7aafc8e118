import { useStore } from 'jotai';
import { useEffect } from 'react';
import { useBannedProfileObserver } from '@entities/order-chats';
import { useIsFocused } from '@libs/navigation';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';
import { getMapAtom } from '../store/atoms';
import { useContextAtomValue, useOrderDataContext } from '../store/context';
import { useWarnOfBanned } from './useWarnOfBanned';

/**
 * Warns about specialists who have replied and were blocked afterwards. The customer is only warned once about
 * each.
 */
export function useOrderRepliesBannedObserver(): void {
  const isFocused = useIsFocused();
  const store = useStore();
  const banned = useOrderDataContext(({ profiles }) => profiles.banned);
  const profileIds = useContextAtomValue(({ lists }) => lists.repliesWithWriting);
  const orderId = useOrderFlatListContext((list) => list.orderId);
  const isSpecialistChosen = useOrderFlatListContext(({ selectedSpecialist }) => selectedSpecialist.visible);
  const { updateNotBannedProfiles } = useBannedProfileObserver({
    orderId,
    profileIds,
    readyToOpenBannedProfile: isFocused && !isSpecialistChosen,
    onNavigateToBannedProfileCallback: useWarnOfBanned(orderId, 'chatlist'),
  });
  useEffect(() => {
    void updateNotBannedProfiles(profileIds.filter((id) => !getMapAtom(store, banned, id).isBanned));
  }, [profileIds, banned, store, updateNotBannedProfiles]);
}

/** A separate component, so that new replies don't render the list again. */
export function RepliesBannedObserver() {
  useOrderRepliesBannedObserver();
  return null;
}
