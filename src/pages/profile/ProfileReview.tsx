import { View } from 'react-native';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import { useProfileContext } from './ProfileContext';
import type { ReviewRow } from './profileRows';
import { ReviewWithActions } from './reviews/ReviewWithActions';
import { useReviewActions } from './reviews/useReviewActions';

type Props = {
  row: ReviewRow;
  /** Below the last review, if nothing follows it. */
  bottomPadding?: number;
};

/** One of the first reviews, on the page itself. */
export function ProfileReview({ row: { review, isFirst, isLast }, bottomPadding }: Props) {
  const styles = useStyleSheet(sheet);
  const { profile, analyticsFetchers } = useProfileContext();
  const { profileId, orderId, veerAnalyticsInfo, listingAnalyticsInfo } =
    useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const actions = useReviewActions({
    profileId,
    orderId,
    veerAnalyticsInfo,
    listingAnalyticsInfo,
    profile,
    analyticsFetchers,
  });
  return (
    <View style={[styles.row, isFirst && styles.first, { paddingBottom: bottomPadding }]}>
      <ReviewWithActions review={review} actions={actions} />
      {!isLast && <Divider style={styles.divider} />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids } }) => ({
  row: {
    paddingHorizontal: grids.containerHorizontalContent,
    paddingTop: grids.containerVerticalContent,
    backgroundColor: colors.g100,
  },
  first: { paddingTop: 0 },
  divider: { marginTop: grids.containerVerticalContent },
}));
