import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import {
  Avatar,
  createStyleSheet,
  DeprecatedTypography,
  Divider,
  Icon16ExaminationYes,
  TouchableScale,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { ListingProfileItem } from '../listingProfiles';
import { ListingCardGeo } from './ListingCardGeo';
import { ListingCardIndicators } from './ListingCardIndicators';
import { ListingCardPricesTree } from './ListingCardPricesTree';

/** A specialist with the place on the page and the page, both counted from 1. */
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
  shown: { avatarUrl: string; name: string },
) => void;

/** What opens a specialist's profile. The card's menu tells the same. */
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
  { avatarUrl: item.profileAvatar, name: item.profileShortName },
];

type ListingCardProps = {
  item: ListedProfile;
  onPress?: OnListingCardPress;
  /** Stands at the end of the name's row. */
  actionMenuIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A specialist in a list of specialists. */
export function ListingCard({ item, onPress, actionMenuIcon, style, testID }: ListingCardProps) {
  const styles = useStyleSheet(sheet);
  const { profileAvatar, profileShortName, profileReviewsCount, onlineStatusText, isVerified } = item;
  const avatar = resolveUrlWithoutProtocol(profileAvatar);
  const status = isVerified ? onlineStatusText : item.unverifiedBadge?.text;

  return (
    <TouchableScale
      scaleSize={0.99}
      testID={testID}
      onPress={() => onPress?.(...listingCardArguments(item))}
      style={[styles.card, style]}
    >
      <View style={styles.header}>
        <Avatar key={avatar} img={{ uri: avatar }} size="m" greenDot={item.isOnline} style={styles.avatar} />
        <View style={styles.person}>
          <View style={styles.title}>
            <DeprecatedTypography numberOfLines={1} size="l" color="g500" semibold style={styles.name}>
              {profileShortName}
            </DeprecatedTypography>
            {isVerified && (
              <View role="img" aria-label="Проверенный специалист">
                <Icon16ExaminationYes />
              </View>
            )}
            {actionMenuIcon && <View style={styles.menu}>{actionMenuIcon}</View>}
          </View>
          {status ? (
            <DeprecatedTypography numberOfLines={1} size="m" color="g450">
              {status}
            </DeprecatedTypography>
          ) : null}
          <ListingCardIndicators
            averageReviewsRank={item.profileAverageReviewsRank}
            reviewsCount={profileReviewsCount}
            greatBadge={item.greatBadge}
          />
        </View>
      </View>
      <ListingCardPricesTree prices={item.pricesTreePreview?.prices} />
      {item.geoGroup.length > 0 && (
        <>
          <Divider />
          <ListingCardGeo geoGroup={item.geoGroup} />
        </>
      )}
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  card: {
    gap: spaces[3],
    paddingVertical: spaces[5],
    paddingHorizontal: grids.containerHorizontalText,
    backgroundColor: colors.g100,
    borderCurve: 'continuous',
  },
  header: { flexDirection: 'row', gap: spaces[4], marginBottom: spaces[1] },
  avatar: { alignSelf: 'flex-start' },
  person: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces[1] },
  name: { flexShrink: 1 },
  menu: { marginLeft: 'auto', paddingLeft: spaces[2] },
}));
