import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import {
  Avatar,
  createStyleSheet,
  DeprecatedTypography,
  Divider,
  Icon16ExaminationYes,
  SimpleAvatar,
  TouchableScale,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { ProfileBadge } from '../badges';
import type { ListingProfileGeoGroup } from '../geoGroups';
import type { ListingPriceList } from '../listingProfiles';
import { ListingCardGeo } from './ListingCardGeo';
import { ListingCardIndicators } from './ListingCardIndicators';
import { ListingCardPricesTree } from './ListingCardPricesTree';

export type SpecialistCardProps = Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'> & {
  avatar: string;
  name?: string | null;
  isVerified: boolean;
  isOnline: boolean;
  /** Shown below the name. */
  status: ReactNode;
  /** A decimal number with a comma. */
  averageReviewsRank?: string | null;
  reviewsCount?: number | null;
  greatBadge?: ProfileBadge | null;
  prices?: ListingPriceList['prices'];
  priceTitleSize?: 'm' | 'l';
  geoGroup?: ListingProfileGeoGroup[];
  /** Shown at the end of the name's row. */
  actionMenuIcon?: ReactNode;
  onPress?: () => void;
  headStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A specialist's card in any long list. */
export function SpecialistCard({
  avatar,
  name,
  isVerified,
  isOnline,
  status,
  averageReviewsRank,
  reviewsCount,
  greatBadge,
  prices,
  priceTitleSize,
  geoGroup,
  actionMenuIcon,
  onPress,
  headStyle,
  style,
  testID,
  ...accessibility
}: SpecialistCardProps) {
  const styles = useStyleSheet(sheet);
  const uri = resolveUrlWithoutProtocol(avatar);
  const portrait = { size: 'm' as const, greenDot: isOnline, style: styles.avatar };
  return (
    <TouchableScale
      {...accessibility}
      scaleSize={0.99}
      testID={testID}
      onPress={onPress}
      style={[styles.card, style]}
    >
      <View style={[styles.head, headStyle]}>
        {uri ? <SimpleAvatar key={uri} source={{ uri }} {...portrait} /> : <Avatar {...portrait} />}
        <View style={styles.person}>
          <View style={styles.title}>
            <DeprecatedTypography numberOfLines={1} size="l" color="g500" semibold style={styles.name}>
              {name}
            </DeprecatedTypography>
            {isVerified && (
              <View role="img" aria-label="Проверенный специалист">
                <Icon16ExaminationYes />
              </View>
            )}
            {actionMenuIcon && (
              // VoiceOver reads the whole card as one element, so nobody could press the menu.
              <View aria-hidden={Platform.OS === 'ios'} style={styles.menu}>
                {actionMenuIcon}
              </View>
            )}
          </View>
          {status}
          <ListingCardIndicators {...{ averageReviewsRank, reviewsCount, greatBadge }} />
        </View>
      </View>
      <ListingCardPricesTree prices={prices} titleSize={priceTitleSize} />
      {geoGroup && geoGroup.length > 0 && (
        <>
          <Divider />
          <ListingCardGeo geoGroup={geoGroup} />
        </>
      )}
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { gap: spaces[3] },
  head: { flexDirection: 'row', gap: spaces[4] },
  avatar: { alignSelf: 'flex-start' },
  person: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces[1] },
  name: { flexShrink: 1 },
  menu: { marginLeft: 'auto', paddingLeft: spaces[2] },
}));
