import type { BannedProfileInfo } from '@entities/order-chats';
import { SCREENS, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';

/** Opens the warning about a blocked specialist by itself. */
export function useWarnOfBanned(orderId: string, fromSection: string) {
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const { navigate } = useVeltoNavigation();
  return ({ profile, onlineStatusText }: BannedProfileInfo) => {
    // It counts as shown from now on, so it must open although the order's screen itself has only just done so.
    ignoreNavigatingRef.current = true;
    navigate(SCREENS.ORDER.BAN_PROFILE, { profile, onlineStatusText, orderId, fromSection });
  };
}
