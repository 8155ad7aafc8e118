import { StyleSheet } from 'react-native';
import { BADGE_TYPE, Bubble, BubbleContent, BubbleTitle, reviewsText } from '@entities/profile';
import { GreatBadge } from '@entities/review';
import { Typography } from '@libs/uikit-rn';
import { StyledMoreAdditionalInfo } from '../information/MoreAdditionalInfo';
import { useProfileContext } from '../ProfileContext';
import { getAllReviewsTitle } from '../profileTexts';

type ReviewsListHeaderProps = {
  /** Whether the customer is looking for a specialist for an order, or for one being created. */
  hasYourServices: boolean;
  /** How many reviews are about the order's services. If this is undefined, the number isn't shown. */
  yourServiceReviewsCount?: number;
  /** Whether there are more reviews than the page shows. */
  showAllReviewsButton: boolean;
  /** Opens all reviews. */
  onPress?: () => void;
};

/** The heading above the first reviews, on the same white background. */
export function ReviewsListHeader({
  hasYourServices,
  yourServiceReviewsCount,
  showAllReviewsButton,
  onPress,
}: ReviewsListHeaderProps) {
  const { profile } = useProfileContext();
  if (!profile) return null;
  const { newRank, reviewsCount, trustBadges } = profile;
  const greatBadge = trustBadges?.find((badge) => badge?.type === BADGE_TYPE.GREAT);
  return (
    <Bubble style={styles.head}>
      {hasYourServices && (
        <BubbleContent showDivider={false} onPress={onPress}>
          <BubbleTitle title={`Рейтинг ${newRank}`} marginBottom={8} style={styles.rating}>
            {greatBadge && <GreatBadge>{greatBadge.text}</GreatBadge>}
          </BubbleTitle>
          {yourServiceReviewsCount !== undefined && (
            <Typography>{`${reviewsText(yourServiceReviewsCount)} по вашей услуге`}</Typography>
          )}
          {showAllReviewsButton && <StyledMoreAdditionalInfo title={getAllReviewsTitle(reviewsCount ?? 0)} />}
        </BubbleContent>
      )}
      <BubbleContent showDivider={hasYourServices}>
        <BubbleTitle title="Отзывы" />
      </BubbleContent>
    </Bubble>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: 0, paddingBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  rating: { justifyContent: 'space-between' },
});
