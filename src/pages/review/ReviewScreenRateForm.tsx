import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  Chip,
  createStyleSheet,
  Icon16TalkUp,
  type RateMark,
  RateStars,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { ReviewDataContext, selectRating } from './reviewForm';

/** Excludes the chip. */
export const RATE_FORM_HEIGHT = 134;

export function ReviewScreenRateForm() {
  const styles = useStyleSheet(sheet);
  const { warning500 } = useTheme().colors;
  const starSize = useSharedValue(48);
  const rating = ReviewDataContext.usePart(selectRating);
  const change = ReviewDataContext.useChange();
  const rate = (mark: RateMark) => change((form) => ({ ...form, rating: mark }));
  return (
    <View style={styles.card}>
      <Typography font="HeadingXS" color="g500" role="heading">
        Оцените работу специалиста
      </Typography>
      <RateStars height={starSize} value={rating} onChange={rate} />
      {rating === '5' && (
        <Chip size="s" semibold leading={<Icon16TalkUp color={warning500} />} onPress={() => rate('5+')}>
          Поставить пять с плюсом
        </Chip>
      )}
      {rating === '5+' && (
        <Chip size="s" semibold onPress={() => rate('5')}>
          Поставить пять
        </Chip>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, shadows, spaces } }) => ({
  card: {
    minHeight: RATE_FORM_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces[4],
    marginHorizontal: grids.containerHorizontalContent,
    paddingVertical: spaces[5],
    borderRadius: radii.l,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
    ...shadows.cardL,
  },
}));
