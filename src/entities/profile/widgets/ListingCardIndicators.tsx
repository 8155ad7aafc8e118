import { View } from 'react-native';
import {
  Badge,
  createStyleSheet,
  Icon16FilledStar,
  Icon16MessageCircle,
  Icon16TalkUp,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import type { ProfileBadge } from '../badges';
import { reviewsText } from './specialistTexts';

type ListingCardIndicatorsProps = {
  /** A decimal number with a comma. */
  averageReviewsRank?: string | null;
  reviewsCount?: number | null;
  greatBadge?: ProfileBadge | null;
};

/** A specialist's rating and reviews at a glance. */
export function ListingCardIndicators({
  averageReviewsRank,
  reviewsCount,
  greatBadge,
}: ListingCardIndicatorsProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {averageReviewsRank ? (
        <Badge
          isSmallBadge
          aria-label={`Рейтинг ${averageReviewsRank}`}
          backgroundColor="g200"
          color="g450"
          leading={<Icon16FilledStar color={colors.warning500} />}
        >
          {averageReviewsRank}
        </Badge>
      ) : null}
      {reviewsCount ? (
        <Badge
          isSmallBadge
          aria-label={reviewsText(reviewsCount)}
          backgroundColor="g200"
          color="g450"
          leading={<Icon16MessageCircle />}
        >
          {reviewsCount}
        </Badge>
      ) : null}
      {greatBadge?.text ? (
        <Badge isSmallBadge backgroundColor="warning100" color="g500" leading={<Icon16TalkUp />}>
          {greatBadge.text}
        </Badge>
      ) : null}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces[1], marginTop: 6 },
}));
