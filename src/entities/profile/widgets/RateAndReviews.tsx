import { View } from 'react-native';
import {
  createStyleSheet,
  Icon16MessageCircle,
  Icon16Star,
  SmallTextRow,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { reviewsText } from './specialistTexts';

type RateAndReviewsProps = {
  /** A decimal number with a comma. */
  rank?: string | null;
  reviewsCount?: number | null;
  textSize?: 's' | 'm';
};

/** A specialist's rating and reviews, in one line below the name. */
export function RateAndReviews({ rank, reviewsCount, textSize }: RateAndReviewsProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  return (
    <View style={styles.row}>
      {rank ? (
        <SmallTextRow
          aria-label={`Рейтинг ${rank}`}
          size={textSize}
          color="g400"
          leading={<Icon16Star color={g400} />}
        >
          {rank}
        </SmallTextRow>
      ) : null}
      <SmallTextRow
        numberOfLines={1}
        size={textSize}
        color="g400"
        leading={<Icon16MessageCircle color={g400} />}
        style={styles.reviews}
      >
        {reviewsText(reviewsCount)}
      </SmallTextRow>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', gap: spaces[2] },
  reviews: { flexShrink: 1 },
}));
