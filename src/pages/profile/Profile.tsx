import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useDeferredTrue, useInvokeOnce, useRefetchFailed } from '@core/hooks';
import { logger } from '@core/logger';
import { useUserGeo } from '@entities/geo';
import { getOrderKey, useOrderByIdWithoutSubscriptions } from '@entities/order';
import { BannedStateView, useBannedProfileObserver } from '@entities/order-chats';
import { type FullProfile, useFullProfile } from '@entities/profile';
import { useFirstReviews } from '@entities/review';
import {
  SCREENS,
  useFreshOnFocus,
  useScreenRemoval,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import {
  createStyleSheet,
  MicroBottomSheet,
  NavigationBarPlaceholder,
  showFailure,
  useStyleSheet,
} from '@libs/uikit-rn';
import { useProfilePhone } from '@widgets/contact-buttons';
import type { TextLine } from './about/truncatedText';
import { AboutYourselfLayoutBlock, Skeleton } from './blocks';
import { ErrorHandling } from './ErrorHandling';
import { ProfileContent } from './ProfileContent';
import { ProfileContext } from './ProfileContext';
import { useProfileAnalytics } from './useProfileAnalytics';

const { MAIN_SCREEN, TOLM_SCREEN } = SCREENS.ROOT;
/**
 * In milliseconds. Waiting for the phone number keeps its button from moving the others, but a number that never
 * loads must not hold up the profile.
 */
const LONGEST_WAIT_FOR_PHONE = 3000;
const noLines: never[] = [];

const tellFailure = (error: unknown) => {
  showFailure('Что-то пошло не так');
  logger.error(
    { error, tags: ['#profile', 'toast'], event: { action: 'getProfile' } },
    'Danger toast shown due useFullProfile',
  );
};

/** A specialist's public profile, in a sheet above the previous screen. */
export function Profile() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.PROFILE.MAIN>();
  const { profileId, orderId, wizardSessionId, fromSection, defaultInfo, canCreateOrder } = params;
  const navigation = useVeltoNavigation();
  const removeScreen = useScreenRemoval();
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);

  const request = { profileId, orderId, wizardSessionId, geoCityId };
  const { data: profile, isError } = useFullProfile({
    ...request,
    canRejectError: true,
    onRejectError: tellFailure,
  });
  const refetchFailed = useRefetchFailed();
  const { isLoading: isPhoneLoading } = useProfilePhone({ profileId, orderId });
  const isPhoneLate = useDeferredTrue(isPhoneLoading, { ms: LONGEST_WAIT_FOR_PHONE });
  const firstReviews = useFirstReviews({ profileId, wizardSessionId, geoCityId });
  const order = { orderId: orderId ?? '' };
  const hasOrder = order.orderId !== '';
  useOrderByIdWithoutSubscriptions(order, { enabled: hasOrder, notifyOnChangeProps: [] });
  // The order may have changed while the customer was elsewhere, for example in its chat.
  useFreshOnFocus(getOrderKey(order), { enabled: hasOrder, onlyOnReturn: true });
  useBannedProfileObserver({
    profileIds: [profileId],
    readyToCallProfileBannedCallback: true,
    onProfileBannedCallback: removeScreen,
  });

  const analyticsFetchers = useProfileAnalytics(params);
  const context = useMemo(
    () => ({ profile: profile ?? undefined, analyticsFetchers, fromSection }),
    [profile, analyticsFetchers, fromSection],
  );
  const trackShown = useInvokeOnce(() =>
    registerEvent('page_prep_shown', { from_section: fromSection }, analyticsFetchers),
  );
  const isLoaded = Boolean(profile);
  useEffect(() => {
    if (isLoaded) trackShown();
  }, [isLoaded, trackShown]);

  const [measuredLines, setMeasuredLines] = useState<readonly TextLine[]>();
  const lines = profile?.aboutYourself === '' ? noLines : measuredLines; // an empty text never triggers a layout event

  async function createOrder({ shortName, avatar }: FullProfile): Promise<void> {
    if (params.onCreateOrder) await params.onCreateOrder(navigation);
    else
      navigation.replace(TOLM_SCREEN, {
        fromSection: 'page_prep',
        chosenSpec: { name: shortName, id: profileId, avatarUrl: avatar },
      });
  }

  function draw() {
    if (!profile && isError) return <ErrorHandling orderId={orderId} onRetry={refetchFailed} />;
    const isPhoneAwaited = hasOrder && isPhoneLoading && !isPhoneLate;
    if (!profile || !lines || isPhoneAwaited)
      return (
        <>
          <Skeleton {...defaultInfo} hideProfileOrderStatusSkeleton={!orderId} />
          {profile && (
            <AboutYourselfLayoutBlock text={profile.aboutYourself} onTextLayout={setMeasuredLines} />
          )}
        </>
      );
    if (profile.isBanned)
      return (
        <View style={styles.banned}>
          <BannedStateView
            profile={{
              id: profileId,
              name: profile.firstName,
              avatar: profile.avatar,
              reviewsCount: profile.reviewsCount ?? 0,
            }}
            onlineStatusText={profile.onlineStatus}
            goToMainPress={() => navigation.navigate(MAIN_SCREEN)}
            goToNewOrderPress={() => navigation.replace(TOLM_SCREEN, { fromSection: 'banned_prep' })}
          />
        </View>
      );
    return (
      <ProfileContent
        firstReviews={firstReviews}
        aboutYourselfTextLines={lines}
        onCreateOrder={canCreateOrder ? () => createOrder(profile) : undefined}
      />
    );
  }
  return (
    <ProfileContext value={context}>
      <MicroBottomSheet onClosed={removeScreen}>{draw()}</MicroBottomSheet>
      <NavigationBarPlaceholder />
    </ProfileContext>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  banned: { paddingHorizontal: grids.containerHorizontalContent },
}));
