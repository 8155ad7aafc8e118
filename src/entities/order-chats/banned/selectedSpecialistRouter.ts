import type { PreviewImage, RateMark } from '@libs/uikit-rn';
import type { BannedProfile } from './useBannedProfileObserver';

/** Navigation from the part of the order screen that shows the chosen specialist. */
export type SelectedSpecialistRouter = {
  getRouteKey: () => string;
  goToBannedProfile: (profile: BannedProfile, onlineStatusText: string | null) => void;
  goToSupportChatPress: () => void;
  goToChatSupport: (
    intercomOrderId: string | null,
    isChatStackable: boolean | undefined,
    fromSection: string,
  ) => void;
  goToFullscreenGallery: (images: PreviewImage[], initialIndex: number) => void;
  goToReviewScreen: (url: string, rating?: RateMark) => void;
};
