import { type ReactNode } from 'react';
import { View } from 'react-native';
import { plural } from '@core/russian';
import { BADGE_TYPE, type ProfileBadge } from '@entities/profile';
import {
  DeprecatedHeading,
  Icon16FeedbackStar,
  Icon24ExaminationNo,
  Icon24ExaminationYes,
  Icon24FeedbackStar,
  Icon24FiFileFilled,
  Icon24FiShield,
  Icon24Review,
  Icon24TalkUp,
  getFilledIconColor,
} from '@libs/uikit-rn';

/** The gap after each badge. */
export const BADGE_MARGIN_RIGHT = 8;
const MIN_BADGE_WIDTH = 76;
/** This number of badges fills the row. With more, it scrolls. */
const FILLING_COUNT = 4;

/** The width of each badge in a row of `count`, given the `available` width. */
export function getBadgeWidth(count: number, available: number): number {
  if (count > FILLING_COUNT) return MIN_BADGE_WIDTH;
  return Math.max(MIN_BADGE_WIDTH, (available - (count - 1) * BADGE_MARGIN_RIGHT) / count);
}

/** With only two badges, captions fit on one line. */
export const getBadgeTextMaxWidth = (count: number): number | undefined => (count === 2 ? undefined : 66);

export type BadgeEntry = {
  /** Also its name in analytics. */
  type: string;
  text: string;
  /** Shown above the text. */
  picture: ReactNode;
  /** The minimum width, for long words. They can use all of it. */
  width?: number;
  onPress?: () => void;
};

type Badges = readonly (ProfileBadge | null)[] | null;
type BadgesListProps = {
  badges: Badges;
  trustBadges: Badges;
  /** Empty if there are no reviews. */
  rank: string;
  reviewsCount: number;
  onReviewBadgeClick?: () => void;
  onRankBadgeClick?: () => void;
};

/** The specialist's badges. The rating and the number of reviews are always included. */
export function getBadgesList({
  badges,
  trustBadges,
  rank,
  reviewsCount,
  onReviewBadgeClick,
  onRankBadgeClick,
}: BadgesListProps): BadgeEntry[] {
  const find = (type: string) => badges?.findLast((badge) => badge?.type === type);
  const verified = find(BADGE_TYPE.VERIFIED);
  const great = trustBadges?.find((badge) => badge?.type === BADGE_TYPE.GREAT);
  const entries: (BadgeEntry | null | undefined)[] = [
    verified && {
      type: BADGE_TYPE.VERIFIED,
      text: verified.text ?? '',
      picture: <Icon24ExaminationYes />,
      width: MIN_BADGE_WIDTH,
    },
    find(BADGE_TYPE.UNVERIFIED) && {
      type: BADGE_TYPE.UNVERIFIED,
      text: 'Паспорт\n не проверен',
      picture: <Icon24ExaminationNo />,
      width: 100,
    },
    great && { type: BADGE_TYPE.GREAT, text: great.text ?? '', picture: <Icon24TalkUp /> },
    { type: 'rank', ...rankBadge(rank), onPress: onRankBadgeClick },
    { type: 'review', ...reviewBadge(reviewsCount), onPress: onReviewBadgeClick },
    find(BADGE_TYPE.CERTIFICATION) && {
      type: BADGE_TYPE.CERTIFICATION,
      text: 'Реквизиты проверены',
      picture: <Icon24ExaminationYes />,
      width: 98,
    },
    ...(badges ?? []).map((badge) => promiseBadge(badge?.type)),
  ];
  return entries.filter((entry) => entry != null);
}

const rankBadge = (rank: string) =>
  rank
    ? {
        text: 'Рейтинг велто',
        picture: (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 2 }}>
            <Icon16FeedbackStar color={getFilledIconColor('5')} />
            <DeprecatedHeading size="s" color="g500">
              {rank}
            </DeprecatedHeading>
          </View>
        ),
      }
    : { text: 'Без рейтинга', picture: <Icon24FeedbackStar /> };

const reviewBadge = (count: number) =>
  count > 0
    ? {
        text: `${plural(count, 'Отзыв', 'Отзыва', 'Отзывов')}\nо работе`,
        picture: (
          <DeprecatedHeading size="s" color="g500">
            {count}
          </DeprecatedHeading>
        ),
      }
    : { text: 'Нет отзывов', picture: <Icon24Review /> };

function promiseBadge(type?: string | null): BadgeEntry | null {
  if (type === BADGE_TYPE.GUARANTEE) return { type, text: 'Дает гарантию', picture: <Icon24FiShield /> };
  if (type === BADGE_TYPE.CONTRACT) return { type, text: 'Есть договор', picture: <Icon24FiFileFilled /> };
  return null;
}
