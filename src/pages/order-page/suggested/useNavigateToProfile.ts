import { useStore } from 'jotai';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { BADGE_TYPE } from '@entities/profile';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { useRefOrderScreenContext } from '../stage/orderScreenContext';
import { getMapAtom, getMapAtomNullable } from '../store/atoms';
import { useOrderDataContext } from '../store/context';

/** Opens a suitable specialist's profile, or a warning if they are blocked. */
export function useNavigateToProfile() {
  const { navigate } = useVeltoNavigation();
  const store = useStore();
  const { profiles, replies, order, lists, listingTotal } = useOrderDataContext();
  const logFetchers = useRefOrderScreenContext((screen) => screen.logFetchers);

  return usePersistCallback((profileId: string, fromSection: string) => {
    const { shortName, avatar, reviewsCount } = getMapAtom(store, profiles.main, profileId);
    const onlineStatusText = getMapAtom(store, profiles.online, profileId)?.text ?? '';
    const { isBanned } = getMapAtom(store, profiles.banned, profileId);
    const badges = getMapAtom(store, profiles.badges, profileId);
    const chatId = getMapAtomNullable(store, replies.chat, profileId)?.chatId ?? undefined;
    const orderId = store.get(order.orderId);
    const name = shortName ?? '';

    if (isBanned)
      navigate(SCREENS.ORDER.BAN_PROFILE, {
        orderId,
        profile: { id: profileId, name, avatar, reviewsCount: reviewsCount ?? 0 },
        onlineStatusText,
        fromSection,
      });
    else
      navigate(SCREENS.PROFILE.MAIN, {
        profileId,
        defaultInfo: {
          name,
          isVerified: !badges.some(({ type }) => type === BADGE_TYPE.UNVERIFIED),
          avatar: avatar || undefined,
          onlineStatus: onlineStatusText,
        },
        orderId,
        chatId,
        fromSection,
        listingAnalyticsInfo: {
          sorting: '',
          listingType: 'listing_main',
          prepsCount: store.get(listingTotal.totalCount),
          prepPosition: store.get(lists.listing).indexOf(profileId) + 1,
        },
        servicesIds: store.get(order.main).pserviceIds,
        wizardSessionId: store.get(order.wizardSession).wizardSessionId ?? undefined,
      });
    logger.info({ msgData: { profileId, chatId } }, 'Prig card clicked', logFetchers.current);
  });
}
