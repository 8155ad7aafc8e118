import { useMemo } from 'react';
import { SCREENS } from './screens';
import { useVeltoNavigation } from './useVeltoNavigation';

type SupportRootParams = { intercomOrderId: string | null; isChatStackable?: boolean; fromSection: string };
type SupportChatParams = SupportRootParams & { orderData?: object };

const {
  SUPPORT_CHAT_SCREEN,
  SUPPORT_CHAT_SCREEN_STACKABLE,
  SUPPORT_ROOT_SCREEN,
  SUPPORT_ROOT_SCREEN_STACKABLE,
} = SCREENS.ROOT;

/** Opens the support screens. Stackable ones lie over another sub-screen. */
export function useChatSupportRouter() {
  const { navigate } = useVeltoNavigation();
  return useMemo(
    () => ({
      goToChatSupportScreen: ({
        isChatStackable,
        intercomOrderId,
        fromSection,
        orderData,
      }: SupportChatParams) =>
        navigate(isChatStackable ? SUPPORT_CHAT_SCREEN_STACKABLE : SUPPORT_CHAT_SCREEN, {
          intercomOrderId,
          fromSection,
          orderData,
        }),
      goToRootSupportScreen: ({ isChatStackable = false, intercomOrderId, fromSection }: SupportRootParams) =>
        navigate(isChatStackable ? SUPPORT_ROOT_SCREEN_STACKABLE : SUPPORT_ROOT_SCREEN, {
          intercomOrderId,
          isChatStackable,
          fromSection,
        }),
    }),
    [navigate],
  );
}
