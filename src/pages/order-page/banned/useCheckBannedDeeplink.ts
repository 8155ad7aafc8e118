import { useStore } from 'jotai';
import { useEffect, useRef } from 'react';
import { useBannedProfileObserver } from '@entities/order-chats';
import { getMapAtomNullable } from '../store/atoms';
import { useContextAtomValue, useOrderDataContext } from '../store/context';
import { useWarnOfBanned } from './useWarnOfBanned';

/** Warns about the specialist in the screen's link, as soon as they are among those who have replied. */
export function useCheckBannedDeeplink({ bannedSpecId }: { bannedSpecId?: string }): void {
  const store = useStore();
  const { profiles, replies } = useOrderDataContext();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const repliedIds = useContextAtomValue(({ lists }) => lists.replies);
  const handledId = useRef<string>(undefined);
  const { showBannedProfile } = useBannedProfileObserver({
    onNavigateToBannedProfileCallback: useWarnOfBanned(orderId, 'deeplink'),
  });

  useEffect(() => {
    if (!bannedSpecId || bannedSpecId === handledId.current || !repliedIds.includes(bannedSpecId)) return;
    const main = getMapAtomNullable(store, profiles.main, bannedSpecId);
    const chatId = getMapAtomNullable(store, replies.chat, bannedSpecId)?.chatId;
    if (!main || !chatId) return;
    handledId.current = bannedSpecId;
    const { avatar, shortName: name, reviewsCount } = main;
    showBannedProfile({
      chatId,
      profile: { id: bannedSpecId, avatar, name, reviewsCount },
      onlineStatusText: getMapAtomNullable(store, profiles.online, bannedSpecId)?.text ?? '',
    });
  }, [bannedSpecId, repliedIds, store, profiles, replies, showBannedProfile]);
}
