import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import type { ListingProfileItem } from '../listingProfiles';
import { SpecialistCard, type SpecialistCardProps } from './SpecialistCard';

/** A specialist, with their position on the page and the page number, both counted from 1. */
export type ListedProfile = ListingProfileItem & { listingPrepPosition: number; page: number };

type ListingDetails = Pick<ListedProfile, 'listingPrepPosition' | 'page' | 'badges'> & {
  hasPhoto: boolean;
  onlineStatus: string | null;
  reviewsCount: number | null;
};

export type OnListingCardPress = (
  profileId: string,
  itemIndex: number,
  listing: ListingDetails,
  shown: { avatarUrl: string; name: string; isVerified: boolean },
) => void;

/** The arguments for opening a specialist's profile, also used by the card's menu. */
export const listingCardArguments = (item: ListedProfile): Parameters<OnListingCardPress> => [
  item.profileId,
  item.itemIndex,
  {
    listingPrepPosition: item.listingPrepPosition,
    page: item.page,
    hasPhoto: item.profileAvatar !== '',
    onlineStatus: item.onlineStatusText,
    badges: item.badges,
    reviewsCount: item.profileReviewsCount,
  },
  { avatarUrl: item.profileAvatar, name: item.profileShortName, isVerified: item.isVerified },
];

type ListingCardProps = Pick<
  SpecialistCardProps,
  'accessibilityActions' | 'onAccessibilityAction' | 'actionMenuIcon' | 'style' | 'testID'
> & {
  item: ListedProfile;
  onPress?: OnListingCardPress;
};

/** A specialist in a list of specialists. */
export function ListingCard({ item, onPress, style, ...card }: ListingCardProps) {
  const styles = useStyleSheet(sheet);
  const status = item.isVerified ? item.onlineStatusText : item.unverifiedBadge?.text;
  return (
    <SpecialistCard
      {...card}
      avatar={item.profileAvatar}
      name={item.profileShortName}
      isVerified={item.isVerified}
      isOnline={item.isOnline}
      status={
        status ? (
          <DeprecatedTypography numberOfLines={1} size="m" color="g450">
            {status}
          </DeprecatedTypography>
        ) : null
      }
      averageReviewsRank={item.profileAverageReviewsRank}
      reviewsCount={item.profileReviewsCount}
      greatBadge={item.greatBadge}
      prices={item.pricesTreePreview?.prices}
      geoGroup={item.geoGroup}
      onPress={() => onPress?.(...listingCardArguments(item))}
      headStyle={styles.head}
      style={[styles.card, style]}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  card: {
    paddingVertical: spaces[5],
    paddingHorizontal: grids.containerHorizontalText,
    backgroundColor: colors.g100,
    borderCurve: 'continuous',
  },
  head: { marginBottom: spaces[1] },
}));
