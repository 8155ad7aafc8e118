import { ProfileHead, RateAndReviews, selectSimpleProfile, useSimpleProfileQuery } from '@entities/profile';
import { useSafeAreaInsets, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';

/** Excludes the system's bar above it. */
export const REVIEW_SCREEN_HEADER_HEIGHT = 77;

/** The specialist being reviewed. */
export const useReviewedProfile = (profileId: string) =>
  useSimpleProfileQuery({ profileId }, { select: selectSimpleProfile, notifyOnChangeProps: ['data'] }).data;

export function ReviewScreenHeader({ profileId }: { profileId: string }) {
  const styles = useStyleSheet(sheet);
  const { top } = useSafeAreaInsets();
  const { goBack } = useVeltoNavigation();
  const profile = useReviewedProfile(profileId);
  return (
    <ProfileHead
      onPressBack={() => goBack()}
      avatarSize="xs"
      avatarUrl={profile?.avatar}
      name={profile?.shortName}
      description={
        profile && (
          <RateAndReviews
            textSize="s"
            rank={profile.averageReviewsRank}
            reviewsCount={profile.reviewsCount}
          />
        )
      }
      style={[styles.header, { marginTop: top }]}
    />
  );
}

const sheet = createStyleSheet(() => ({
  header: { height: REVIEW_SCREEN_HEADER_HEIGHT, borderBottomWidth: 0 },
}));
