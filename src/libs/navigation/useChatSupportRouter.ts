import { useMemo } from 'react';
import { SCREENS } from './screens';
import { useVeltoNavigation } from './useVeltoNavigation';

/** The order the customer is asking about, if any, and the section they come from. */
type SupportQuestion = { intercomOrderId: string | null; fromSection: string };
export type SupportRootParams = SupportQuestion & {
  /** Support opens on top of another sub-screen. */
  isChatStackable: boolean;
};
export type SupportChatParams = SupportQuestion & {
  orderData?: { zId: string | null; gityId: string | null };
};

declare module './routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.SUPPORT_ROOT_SCREEN]: SupportRootParams;
    [SCREENS.ROOT.SUPPORT_ROOT_SCREEN_STACKABLE]: SupportRootParams;
    [SCREENS.ROOT.SUPPORT_CHAT_SCREEN]: SupportChatParams;
    [SCREENS.ROOT.SUPPORT_CHAT_SCREEN_STACKABLE]: SupportChatParams;
  }
}

type Way = { isChatStackable?: boolean };

const {
  SUPPORT_CHAT_SCREEN,
  SUPPORT_CHAT_SCREEN_STACKABLE,
  SUPPORT_ROOT_SCREEN,
  SUPPORT_ROOT_SCREEN_STACKABLE,
} = SCREENS.ROOT;

/** Opens the support screens. Use the stackable ones on top of another sub-screen. */
export function useChatSupportRouter() {
  const { navigate } = useVeltoNavigation();
  return useMemo(
    () => ({
      goToChatSupportScreen: ({
        isChatStackable,
        intercomOrderId,
        fromSection,
        orderData,
      }: SupportChatParams & Way) =>
        navigate(isChatStackable ? SUPPORT_CHAT_SCREEN_STACKABLE : SUPPORT_CHAT_SCREEN, {
          intercomOrderId,
          fromSection,
          orderData,
        }),
      goToRootSupportScreen: ({
        isChatStackable = false,
        intercomOrderId,
        fromSection,
      }: SupportQuestion & Way) =>
        navigate(isChatStackable ? SUPPORT_ROOT_SCREEN_STACKABLE : SUPPORT_ROOT_SCREEN, {
          intercomOrderId,
          isChatStackable,
          fromSection,
        }),
    }),
    [navigate],
  );
}
