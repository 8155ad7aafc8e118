import { useMemo } from 'react';
import type { SelectedSpecialistRouter } from '@entities/order-chats';
import { useChatSupportNavigate } from '@entities/support';
import { SCREENS, useChatSupportRouter, useVeltoNavigation } from '@libs/navigation';
import type { SelectedSpecialistBlockSettings } from '../block/blockSettings';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';

function useSelectedSpecialistRouter(): SelectedSpecialistRouter {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const { navigate } = useVeltoNavigation();
  const askSupport = useChatSupportNavigate(useChatSupportRouter());
  return useMemo(
    () => ({
      getRouteKey: () => routeKey,
      goToBannedProfile: (profile, onlineStatusText) =>
        navigate(SCREENS.ORDER.BAN_PROFILE, {
          profile,
          onlineStatusText,
          orderId,
          fromSection: 'prep_nazn',
        }),
      goToSupportChatPress: () =>
        navigate(SCREENS.ROOT.SUPPORT_CHAT_SCREEN, {
          intercomOrderId: orderId || null,
          fromSection: 'banned_prep',
        }),
      goToChatSupport: (intercomOrderId, isChatStackable = false, fromSection) =>
        askSupport({ intercomOrderId, isChatStackable, fromSection }),
      goToFullscreenGallery: (images, initialIndex) =>
        navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, { images, initialIndex }),
      goToReviewScreen: (url, rating) =>
        navigate(SCREENS.ORDER.REVIEW, { url, rating, fromSection: 'nazn_prep' }),
    }),
    [routeKey, navigate, orderId, askSupport],
  );
}

/** The settings of the chosen specialist's block. Undefined until the order's screen is ready for its list. */
export function useFlatListSettingsForSelectedSpecialist(): SelectedSpecialistBlockSettings | undefined {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const isNew = useContextAtomValue(({ order }) => order.isNew);
  const appointedPrepId = useContextAtomValue(({ order }) => order.appointedPrepId);
  const isOrderFetched = useContextAtomValue(({ order }) => order.isFetched);
  const isReplyFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const hasOpened = useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished);
  const minHeight = useOrderScreenContext(({ render }) => render.containerHeightWithoutHeader);
  const isShown = useOrderScreenContext(
    ({ stage }) => stage.state.selectedSpec.stage === 'showWithoutAnimation',
  );
  const router = useSelectedSpecialistRouter();
  const isReady = isOrderFetched && hasOpened;
  const visible = isReady && isShown;
  return useMemo(
    () =>
      isReady || isNew ? { orderId, minHeight, visible, appointedPrepId, isReplyFetched, router } : undefined,
    [isReady, isNew, orderId, minHeight, visible, appointedPrepId, isReplyFetched, router],
  );
}
