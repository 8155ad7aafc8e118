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

/** The settings of the chosen specialist's block. */
export function useFlatListSettingsForSelectedSpecialist(): SelectedSpecialistBlockSettings {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const appointedPrepId = useContextAtomValue(({ order }) => order.appointedPrepId);
  const isReplyFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const minHeight = useOrderScreenContext(({ render }) => render.containerHeightWithoutHeader);
  const visible = useOrderScreenContext(
    ({ stage }) => stage.state.selectedSpec.stage === 'showWithoutAnimation',
  );
  const router = useSelectedSpecialistRouter();
  return useMemo(
    () => ({ orderId, minHeight, visible, appointedPrepId, isReplyFetched, router }),
    [orderId, minHeight, visible, appointedPrepId, isReplyFetched, router],
  );
}
