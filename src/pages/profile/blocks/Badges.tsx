import { Platform, Pressable, ScrollView, useWindowDimensions } from 'react-native';
import { registerEvent } from '@core/analytics';
import type { FullProfile } from '@entities/profile';
import { createStyleSheet, DeprecatedTypography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import {
  BADGE_MARGIN_RIGHT,
  type BadgeEntry,
  getBadgesList,
  getBadgeTextMaxWidth,
  getBadgeWidth,
} from './badgeRow';

/**
 * Fonts may be wider in a browser than on a phone. There, a long word sticks out slightly instead of being cut off.
 */
const wholeWords = Platform.OS === 'web' ? ({ wordWrap: 'normal' } as object) : undefined;

type BadgesProps = Pick<FullProfile, 'badges' | 'trustBadges'> & {
  /** Empty if there are no reviews. */
  rank: string;
  reviewsCount: number;
  onScrollToReviews: () => void;
};

/** The specialist's badges, in a row that scrolls if there are many. */
export function Badges({ badges, trustBadges, rank, reviewsCount, onScrollToReviews }: BadgesProps) {
  const styles = useStyleSheet(sheet);
  const { containerHorizontalContent } = useTheme().grids;
  const { width: windowWidth } = useWindowDimensions();
  const { analyticsFetchers } = useProfileContext();
  const entries = getBadgesList({
    badges,
    trustBadges,
    rank,
    reviewsCount,
    onReviewBadgeClick: onScrollToReviews,
    onRankBadgeClick: onScrollToReviews,
  });
  const width = getBadgeWidth(entries.length, windowWidth - 2 * containerHorizontalContent);
  const textMaxWidth = getBadgeTextMaxWidth(entries.length);

  const press = ({ type, onPress }: BadgeEntry) => {
    onPress?.();
    registerEvent('prep_badge_clicked', { badge_id: type, from_section: 'page_prep' }, analyticsFetchers);
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {entries.map((entry, index) => (
        <Pressable
          // oxlint-disable-next-line react/no-array-index-key -- a specialist may promise a guarantee twice
          key={`${entry.type} ${index}`}
          role={entry.onPress && 'button'}
          tabIndex={entry.onPress ? 0 : -1} // pressing the others only sends an analytics event
          onPress={() => press(entry)}
          style={[styles.badge, { width: Math.max(width, entry.width ?? 0) }]}
        >
          {entry.picture}
          <DeprecatedTypography
            size="s"
            color="g400"
            style={[styles.text, wholeWords, { maxWidth: entry.width ?? textMaxWidth }]}
          >
            {entry.text}
          </DeprecatedTypography>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  row: { width: '100%', flexGrow: 0 },
  content: { minWidth: '100%', paddingLeft: grids.containerHorizontalContent },
  badge: {
    alignItems: 'center',
    marginRight: BADGE_MARGIN_RIGHT,
    paddingVertical: spaces[3],
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  text: { marginTop: spaces[1], textAlign: 'center' },
}));
