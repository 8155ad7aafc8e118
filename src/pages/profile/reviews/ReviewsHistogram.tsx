import { View } from 'react-native';
import { reviewsText } from '@entities/profile';
import type { useReviewsList } from '@entities/review';
import {
  createStyleSheet,
  getFilledIconColor,
  RATE_MARKS_ARRAY,
  RateStarsWithoutAnimation,
  Typography,
  useStyleSheet,
} from '@libs/uikit-rn';

type ReviewsHistogramProps = { marks: ReturnType<typeof useReviewsList>['histogram'] };

/** How many times each rating was given, best first. */
export function ReviewsHistogram({ marks }: ReviewsHistogramProps) {
  const styles = useStyleSheet(sheet);
  const counts = new Map(marks.map(({ value, count }) => [Number(value), count ?? 0]));
  const totalCount = marks.reduce((sum, { count }) => sum + (count ?? 0), 0);
  return (
    <View style={styles.rows}>
      {RATE_MARKS_ARRAY.toReversed().map((mark) => (
        <HistogramItem
          key={mark}
          reviewValue={mark}
          reviewsCount={counts.get(Number(mark)) ?? 0}
          totalCount={totalCount}
        />
      ))}
    </View>
  );
}

type HistogramItemProps = {
  reviewValue: (typeof RATE_MARKS_ARRAY)[number];
  reviewsCount: number;
  totalCount: number;
};

function HistogramItem({ reviewValue, reviewsCount, totalCount }: HistogramItemProps) {
  const styles = useStyleSheet(sheet);
  const width = `${totalCount && (reviewsCount / totalCount) * 100}%` as const;
  return (
    <View style={styles.item}>
      <View style={styles.mark}>
        <RateStarsWithoutAnimation value={reviewValue} height={16} />
        <Typography aria-label={reviewsText(reviewsCount)} font="BodyM" color="g400">
          {reviewsCount}
        </Typography>
      </View>
      <View style={styles.track}>
        <View
          testID={`reviews-bar-${reviewValue}`}
          style={[styles.bar, { width, backgroundColor: getFilledIconColor(reviewValue) }]}
        />
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  rows: { gap: spaces[3], paddingHorizontal: grids.containerHorizontalContent },
  item: { gap: spaces[1] },
  mark: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  track: { height: 4, borderRadius: 2, backgroundColor: colors.g300 },
  bar: { height: 4, borderRadius: 2 },
}));
