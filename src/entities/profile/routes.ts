import type { SCREENS, VeltoNavigation } from '@libs/navigation';
import type { ListingAnalyticsInfo, VeerAnalyticsInfo } from './profileAnalytics';

/** A specialist, and where the customer found them. Screens pass this on to those they open. */
export type ProfileMeeting = {
  profileId: string;
  /** The order the customer needs a specialist for. */
  orderId?: string;
  veerAnalyticsInfo?: VeerAnalyticsInfo;
  listingAnalyticsInfo?: ListingAnalyticsInfo;
};

export type ProfileMainParams = ProfileMeeting & {
  chatId?: string;
  fromSection?: string;
  /** What the previous screen already knows. Shown until the profile has loaded. */
  defaultInfo?: { name: string; avatar?: string; isVerified: boolean; onlineStatus?: string };
  /** The services in the order or the listing. Their prices and reviews come first. */
  servicesIds?: readonly string[];
  wizardSessionId?: string;
  canCreateOrder?: boolean;
  /**
   * Replaces the default, which opens the search for a new order. Receives the profile's own navigation. The profile
   * shows that it is waiting until this has ended.
   */
  onCreateOrder?: (navigation: VeltoNavigation) => void | Promise<void>;
};

export type ProfileReviewsListParams = ProfileMeeting & {
  /** The services in the order or the listing. Their reviews come first. */
  servicesIds?: readonly string[];
  wizardSessionId?: string;
  fromSection: 'link' | 'button';
};

export type ComplainAboutReviewParams = ProfileMeeting & { authorId: string };

export type ComplainAboutProfileParams = {
  profileId: string;
  orderId?: string;
  /** After a complaint, also closes the screen below. */
  additionalGoBackOnSuccess?: boolean;
  /** Additional event fields. */
  additionalAnalyticsData?: Record<string, unknown>;
  wizardSessionId?: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.PROFILE.MAIN]: ProfileMainParams;
    [SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE]: ComplainAboutProfileParams;
    [SCREENS.PROFILE.REVIEWS_LIST]: ProfileReviewsListParams;
    [SCREENS.PROFILE.COMPLAIN_ABOUT_REVIEW]: ComplainAboutReviewParams;
  }
}
