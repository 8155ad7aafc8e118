import { useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useFocusEffect } from '@libs/navigation';
import { createStyleSheet, type RateMark, RateStars, Typography, useStyleSheet } from '@libs/uikit-rn';
import { trackReviewRequestShown } from './chosenAnalytics';
import { useSelectedSpecialist } from './SelectedSpecScreenContext';

type SendReviewProps = {
  title: string;
  onRatingSelect: (mark: RateMark) => void;
  style?: StyleProp<ViewStyle>;
};

/** Asks for a rating. */
export function SendReview({ title, onRatingSelect, style }: SendReviewProps) {
  const styles = useStyleSheet(sheet);
  const starSize = useSharedValue(48);
  const profileId = useSelectedSpecialist(({ profile }) => profile._id);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  useFocusEffect(useCallback(() => trackReviewRequestShown({ profileId, orderId }), [profileId, orderId]));
  return (
    <View style={[styles.card, style]}>
      <Typography font="HeadingXS" role="heading">
        {title}
      </Typography>
      <RateStars height={starSize} onChange={onRatingSelect} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, shadows, spaces } }) => ({
  card: {
    alignItems: 'center',
    gap: spaces[6],
    padding: spaces[6],
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
    boxShadow: shadows.cardLL,
  },
}));
