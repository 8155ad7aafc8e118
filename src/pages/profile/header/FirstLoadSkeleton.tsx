import { useWindowDimensions, View } from 'react-native';
import { Bubble } from '@entities/profile';
import {
  Avatar,
  createStyleSheet,
  DeprecatedTypography,
  Skeleton,
  useScreenBreakpoint,
  useStyleSheet,
  useTheme,
  Waiting,
} from '@libs/uikit-rn';
import { BADGE_MARGIN_RIGHT, getBadgeWidth } from '../blocks/badgeRow';
import { Name } from './Name';

type FirstLoadSkeletonProps = {
  name?: string;
  onlineStatus?: string;
  isVerified?: boolean;
  avatar?: string;
  /** True if there is no order, and so no status in it. */
  hideProfileOrderStatusSkeleton: boolean;
};

const badges = [0, 1, 2];

/** Shown while the profile loads, with what is already known. */
export function FirstLoadSkeleton({
  name,
  onlineStatus,
  isVerified = false,
  avatar,
  hideProfileOrderStatusSkeleton,
}: FirstLoadSkeletonProps) {
  const styles = useStyleSheet(sheet);
  const { grids } = useTheme();
  const { width } = useWindowDimensions();
  const avatarSize = useScreenBreakpoint() === 's' ? 'l' : 'xl';
  const badgeWidth = getBadgeWidth(badges.length, width - 2 * grids.containerHorizontalContent);
  return (
    <Waiting aria-label={name ? `${name}. Загрузка` : undefined} style={styles.page}>
      <Bubble style={[styles.block, styles.header]}>
        {!hideProfileOrderStatusSkeleton && <View style={styles.status} />}
        <View style={styles.avatar}>
          {avatar ? (
            <Avatar size={avatarSize} img={{ uri: avatar }} />
          ) : (
            <Skeleton style={[styles.shape, styles.noAvatar]} />
          )}
        </View>
        {name ? (
          <Name name={name} isVerified={isVerified} />
        ) : (
          <Skeleton style={[styles.shape, styles.noName]} />
        )}
        {name || onlineStatus ? (
          <DeprecatedTypography size="m" color="g400">
            {onlineStatus}
          </DeprecatedTypography>
        ) : (
          <Skeleton style={[styles.shape, styles.noStatus]} />
        )}
        <View style={styles.badges}>
          {badges.map((badge) => (
            <Skeleton key={badge} style={[styles.shape, styles.badge, { width: badgeWidth }]} />
          ))}
        </View>
        <Skeleton style={[styles.shape, styles.about]} />
      </Bubble>
      <Bubble style={[styles.block, styles.next]}>
        <Skeleton style={[styles.shape, styles.title]} />
        <Skeleton style={[styles.shape, styles.data]} />
      </Bubble>
    </Waiting>
  );
}

const sheet = createStyleSheet(
  ({
    theme: {
      colors,
      grids: { containerHorizontalContent: horizontal, containerVerticalContent: vertical },
      radii,
    },
  }) => ({
    page: { flex: 1, backgroundColor: colors.g200 },
    shape: { borderRadius: radii.m, borderCurve: 'continuous' },
    block: { paddingHorizontal: horizontal },
    header: {
      alignItems: 'center',
      paddingTop: 0,
      borderTopLeftRadius: 0,
      borderTopRightRadius: 0,
    },
    status: { width: '100%', height: 56 },
    avatar: { marginBottom: vertical },
    noAvatar: { width: 102, height: 136 },
    noName: { width: 200, height: 22 },
    noStatus: { width: 140, height: 22, marginTop: 2 },
    badges: { flexDirection: 'row', gap: BADGE_MARGIN_RIGHT, marginVertical: vertical },
    badge: { height: 84, marginTop: 2 },
    about: { width: '100%', height: 60, marginTop: 2 },
    next: { alignItems: 'flex-start' },
    title: { width: 226, height: 26, marginBottom: vertical },
    data: { width: '100%', height: 156 },
  }),
);
