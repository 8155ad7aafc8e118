import { usePersistCallback } from '@core/hooks';
import { getPreviousRouteNames, SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { useProfileContext } from './ProfileContext';

const { ORDER, PROFILE } = SCREENS;

/** Opens the specialist's chat about the order. */
export function useOpenOrderChat() {
  const { profile } = useProfileContext();
  const { profileId, orderId, veerAnalyticsInfo, listingAnalyticsInfo } =
    useVeltoRoute<typeof PROFILE.MAIN>().params;
  const navigation = useVeltoNavigation();

  return usePersistCallback((chatId: string, { leavesProfile = false } = {}) => {
    // Creating the chat may have taken so long that the customer has moved on.
    const isInSight = getPreviousRouteNames(navigation.getState()).at(-1) === PROFILE.MAIN;
    if (!orderId || !isInSight) return;
    const chat = { orderId, chatId, fromSection: 'page_prep', veerAnalyticsInfo, listingAnalyticsInfo };
    if (leavesProfile) return navigation.replace(ORDER.CHAT, chat);
    const name = profile?.shortName ?? '';
    navigation.navigate(ORDER.CHAT, {
      ...chat,
      fallbackProfile: {
        id: profileId,
        name,
        shortName: name,
        avatar: profile?.avatar ?? '',
        model: profile?.model ?? '',
        reviewsCount: profile?.reviewsCount ?? 0,
        isBanned: profile?.isBanned ?? false,
        isVerified: profile?.isVerified ?? false,
      },
    });
  });
}
