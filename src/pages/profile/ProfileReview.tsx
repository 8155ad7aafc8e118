import { View } from 'react-native';
import { prepareReviewItemProps, ReviewItem } from '@entities/review';
import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import type { ReviewRow } from './profileRows';

type Props = {
  row: ReviewRow;
  /** Below the last review, if nothing follows it. */
  bottomPadding?: number;
};

/** One of the first reviews, on the page itself. */
export function ProfileReview({ row: { review, isFirst, isLast }, bottomPadding }: Props) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.row, isFirst && styles.first, { paddingBottom: bottomPadding }]}>
      <ReviewItem {...prepareReviewItemProps(review)} />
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
