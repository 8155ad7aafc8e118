import type { SCREENS } from '@libs/navigation';
import type { ListingAnalyticsInfo, VeerAnalyticsInfo } from './profileAnalytics';

/** A specialist, and where the customer has met them. Screens hand this on to those that they open. */
export type ProfileMeeting = {
  profileId: string;
  /** The order for which the customer looks at the specialist. */
  orderId?: string;
  veerAnalyticsInfo?: VeerAnalyticsInfo;
  listingAnalyticsInfo?: ListingAnalyticsInfo;
};

export type ProfileMainParams = ProfileMeeting & {
  chatId?: string;
  fromSection?: string;
  /** What the screen below knows already: it shows until the profile is loaded. */
  defaultInfo?: { name: string; avatar?: string; isVerified: boolean; onlineStatus?: string };
  /** The services of the order or the listing. Their prices and reviews come first. */
  servicesIds?: readonly string[];
  wizardSessionId?: string;
  canCreateOrder?: boolean;
  /** In place of opening the search for a new order. */
  onCreateOrder?: () => void;
};

export type ProfileReviewsListParams = ProfileMeeting & {
  /** The services of the order or the listing. Their reviews come first. */
  servicesIds?: readonly string[];
  wizardSessionId?: string;
  fromSection: 'link' | 'button';
};

export type ComplainAboutReviewParams = ProfileMeeting & { authorId: string };

export type ComplainAboutProfileParams = {
  profileId: string;
  orderId?: string;
  /** Once the customer has complained, the screen below is left too. */
  additionalGoBackOnSuccess?: boolean;
  /** Further fields of the events. */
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
