import { View } from 'react-native';
import { BADGE_TYPE, Bubble } from '@entities/profile';
import { type SCREENS, useVeltoRoute } from '@libs/navigation';
import {
  Avatar,
  createStyleSheet,
  DeprecatedTypography,
  getLayoutHeight,
  useScreenBreakpoint,
  useStyleSheet,
} from '@libs/uikit-rn';
import { AboutYourselfPreview } from '../about/AboutYourselfPreview';
import type { TextLine } from '../about/truncatedText';
import { Actions } from '../blocks/Actions';
import { Badges } from '../blocks/Badges';
import { ProfileContextMenu } from '../menu/ProfileContextMenu';
import { useProfileContext } from '../ProfileContext';
import { OrderProfileStatus } from '../status/OrderProfileStatus';
import { Name } from './Name';
import { useProfileAvatar } from './useProfileAvatar';

type HeaderProps = {
  /** The small avatar that the previous screen already shows. */
  lowQualityAvatar?: string;
  aboutYourselfTextLines: readonly TextLine[];
  setAvatarHeight: (height: number) => void;
  /** The height of the specialist's status in the order. Without an order, there is none. */
  setStatusHeight: (height: number) => void;
  onScrollToReviews: () => void;
};

/** The specialist's name, picture and main facts. */
export function Header({
  lowQualityAvatar,
  aboutYourselfTextLines,
  setAvatarHeight,
  onScrollToReviews,
  setStatusHeight,
}: HeaderProps) {
  const styles = useStyleSheet(sheet);
  const { profile } = useProfileContext();
  const { orderId } = useVeltoRoute<typeof SCREENS.PROFILE.MAIN>().params;
  const avatar = useProfileAvatar(profile?.avatar, lowQualityAvatar);
  const avatarSize = useScreenBreakpoint() === 's' ? 'l' : 'xl';
  if (!profile) return null;

  const { shortName, badges, trustBadges, newRank, reviewsCount, onlineStatus, aboutYourself } = profile;
  const isVerified = badges.some(
    (badge) => badge?.type === BADGE_TYPE.VERIFIED || badge?.type === BADGE_TYPE.CERTIFICATION,
  );
  return (
    <Bubble style={styles.header}>
      {orderId ? (
        <View style={styles.status} onLayout={(event) => setStatusHeight(getLayoutHeight(event))}>
          <OrderProfileStatus />
          <View style={styles.menu}>
            <ProfileContextMenu />
          </View>
        </View>
      ) : (
        <View style={styles.loneMenu}>
          <ProfileContextMenu />
        </View>
      )}
      <View style={styles.avatar} onLayout={(event) => setAvatarHeight(getLayoutHeight(event))}>
        <Avatar
          size={avatarSize}
          img={avatar ? { uri: avatar } : null}
          noLoadSkeleton={Boolean(lowQualityAvatar)}
        />
      </View>
      <Name name={shortName} isVerified={isVerified} />
      <DeprecatedTypography size="m" color="g400" style={styles.online}>
        {onlineStatus}
      </DeprecatedTypography>
      <Badges
        badges={badges}
        trustBadges={trustBadges}
        rank={newRank}
        reviewsCount={reviewsCount ?? 0}
        onScrollToReviews={onScrollToReviews}
      />
      {aboutYourself !== '' && (
        <AboutYourselfPreview text={aboutYourself} aboutYourselfTextLines={aboutYourselfTextLines} />
      )}
      <Actions />
    </Bubble>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  header: { alignItems: 'center', paddingTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 52,
    marginTop: spaces[1],
    paddingBottom: 28,
    paddingHorizontal: grids.containerHorizontalContent,
  },
  menu: { marginLeft: 'auto' },
  loneMenu: { position: 'absolute', zIndex: 1, top: spaces[2], right: grids.containerHorizontalContent },
  avatar: { marginBottom: grids.containerVerticalContent },
  online: { marginBottom: grids.containerVerticalContent },
}));
