import { usePersistCallback } from '@core/hooks';
import { giveUpAfter } from '@core/waiting';
import { useUserGeo } from '@entities/geo';
import type { ListedProfile, OnListingCardPress } from '@entities/profile';
import type { WizardListingFiltersInfo } from '@features/wizard';
import { SCREENS, useVeltoNavigation, type VeltoNavigation } from '@libs/navigation';
import {
  analyticsInfoOf,
  cardAnalytics,
  LISTING_TYPE,
  type ListingPrepCardAnalytics,
  seamlessOrderBase,
} from '../listingAnalytics';

export type ListingActionsSettings = {
  serviceId: string;
  projectId: string;
  /** The name from the previous screen. */
  serviceName: string | undefined;
  domain: WizardListingFiltersInfo['domain'];
  wizardSessionId: string | undefined;
  totalCount: number | undefined;
  onListingPrepCardShown: (card: ListingPrepCardAnalytics) => void;
  onListingPrepCardClicked: (card: ListingPrepCardAnalytics) => void;
  /** Loads the current session from the server. */
  onFetchFiltersSessionId: () => Promise<string | undefined>;
};

/** In milliseconds. After this, an order is offered with the session that is already known. */
const LONGEST_WAIT = 3000;

/** The specialist that the customer wants to offer the order to. */
type ChosenSpec = { id: string; name: string; avatarUrl: string };

/** What the listing can open. The functions are stable, so that they never cause the cards to render. */
export function useListingActions({
  serviceId,
  projectId,
  serviceName,
  domain,
  wizardSessionId,
  totalCount,
  onListingPrepCardShown,
  onListingPrepCardClicked,
  onFetchFiltersSessionId,
}: ListingActionsSettings) {
  const { navigate } = useVeltoNavigation();
  const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const order = seamlessOrderBase({ projectId, cityId, serviceId });

  function openOrderSummary(
    open: VeltoNavigation['navigate'],
    fromSection: string,
    { sessionId = wizardSessionId, chosenSpec }: { sessionId?: string; chosenSpec?: ChosenSpec } = {},
  ): void {
    open(SCREENS.SUMMARY.UK, {
      fromSection,
      pserviceId: serviceId,
      term: serviceName,
      chosenSpec,
      sessionData: sessionId ? { sessionId, domain: domain ?? undefined } : undefined,
    });
  }

  /** The profile may have been open for a long time, and the server may have a newer session by now. */
  async function offerOrder({ navigate: open }: VeltoNavigation, chosenSpec: ChosenSpec): Promise<void> {
    const sessionId = await giveUpAfter(LONGEST_WAIT, onFetchFiltersSessionId());
    openOrderSummary(open, 'page_prep', { sessionId, chosenSpec });
  }

  const openProfile: OnListingCardPress = (profileId, itemIndex, specialist, shown) => {
    const { avatarUrl, name, isVerified } = shown;
    onListingPrepCardClicked(cardAnalytics(order, totalCount, { profileId, ...specialist }));
    navigate(SCREENS.PROFILE.MAIN, {
      profileId,
      servicesIds: [serviceId],
      wizardSessionId,
      fromSection: LISTING_TYPE,
      defaultInfo: {
        name,
        avatar: avatarUrl,
        isVerified,
        onlineStatus: specialist.onlineStatus ?? undefined,
      },
      listingAnalyticsInfo: analyticsInfoOf(totalCount, itemIndex + 1),
      canCreateOrder: true,
      onCreateOrder: (profile) => offerOrder(profile, { id: profileId, name, avatarUrl }),
    });
  };

  const trackCardShown = (item: ListedProfile) =>
    onListingPrepCardShown(
      cardAnalytics(order, totalCount, {
        ...item,
        hasPhoto: item.profileAvatar !== '',
        onlineStatus: item.onlineStatusText,
        reviewsCount: item.profileReviewsCount,
      }),
    );

  const complain = (profileId: string) =>
    navigate(SCREENS.PROFILE.COMPLAIN_ABOUT_PROFILE, { profileId, additionalGoBackOnSuccess: false });

  return {
    describeJob: usePersistCallback(() => openOrderSummary(navigate, 'listing')),
    openProfile: usePersistCallback(openProfile),
    trackCardShown: usePersistCallback(trackCardShown),
    complain: usePersistCallback(complain),
  };
}
