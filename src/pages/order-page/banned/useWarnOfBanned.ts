import type { BannedProfileInfo } from '@entities/order-chats';
import { SCREENS, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';

/** Automatically opens the warning about a blocked specialist. */
export function useWarnOfBanned(orderId: string, fromSection: string) {
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const { navigate } = useVeltoNavigation();
  return ({ profile, onlineStatusText }: BannedProfileInfo) => {
    // The warning counts as shown from now on, so it must open even if the order's screen itself has only just
    // opened.
    ignoreNavigatingRef.current = true;
    navigate(SCREENS.ORDER.BAN_PROFILE, { profile, onlineStatusText, orderId, fromSection });
  };
}
