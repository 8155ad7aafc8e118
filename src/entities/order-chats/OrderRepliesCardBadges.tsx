import type { ReactNode } from 'react';
import { View } from 'react-native';
import { reviewsText } from '@entities/profile';
import {
  createStyleSheet,
  Icon16MessageCircle,
  Icon16Star,
  Icon16Warning,
  SmallTextRow,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

type BadgesProps = { rank?: string | null; reviewsCount?: number | null; isBanned?: boolean | null };

/** A specialist's rating and number of reviews, or a note that they are blocked. */
export function OrderRepliesCardBadges({ rank, reviewsCount, isBanned }: BadgesProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  if (isBanned)
    return (
      <View style={styles.badges}>
        <Badge icon={<Icon16Warning color={colors.warning500} />}>Заблокирован</Badge>
      </View>
    );
  return (
    <View style={styles.badges}>
      {rank ? (
        <Badge name={`Рейтинг ${rank}`} icon={<Icon16Star color={colors.g450} />}>
          {rank}
        </Badge>
      ) : null}
      <Badge name={reviewsText(reviewsCount)} icon={<Icon16MessageCircle color={colors.g450} />}>
        {reviewsCount || 'Нет отзывов'}
      </Badge>
    </View>
  );
}

type BadgeProps = {
  /** What screen readers say instead of a bare number. */
  name?: string;
  icon: ReactNode;
  children: ReactNode;
};

const Badge = ({ name, icon, children }: BadgeProps) => (
  <SmallTextRow
    aria-label={name}
    size="s"
    color="g450"
    semibold
    leading={icon}
    style={useStyleSheet(sheet).badge}
  >
    {children}
  </SmallTextRow>
);

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  badges: { flexDirection: 'row', gap: spaces[1], marginBottom: spaces[2] },
  badge: {
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radii.xs,
    backgroundColor: colors.g200,
  },
}));
