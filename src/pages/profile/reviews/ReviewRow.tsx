import { View } from 'react-native';
import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import type { ListedReview } from '../profileRows';
import { ReviewWithActions } from './ReviewWithActions';
import type { ReviewActions } from './useReviewActions';

type ReviewRowProps = {
  row: ListedReview;
  actions: ReviewActions;
  /** The space below the last review. */
  bottomPadding: number;
};

/** One of the first reviews, shown on the profile itself. */
export function ReviewRow({ row: { review, isFirst, isLast }, actions, bottomPadding }: ReviewRowProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && { paddingBottom: bottomPadding }]}>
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
