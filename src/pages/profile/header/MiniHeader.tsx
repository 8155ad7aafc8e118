import { useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { RateAndReviews } from '@entities/profile';
import {
  Avatar,
  createStyleSheet,
  DeprecatedTypography,
  Divider,
  useSlideAppearanceAnimation,
  useStyleSheet,
} from '@libs/uikit-rn';
import { ProfileContextMenu } from '../menu/ProfileContextMenu';
import { useProfileContext } from '../ProfileContext';
import { OrderProfileStatus } from '../status/OrderProfileStatus';
import { useStatusInOrder } from '../status/StatusInOrder';

/** The picture with 8 points of space around it, and the line below. */
export const MINI_HEADER_HEIGHT = 57;

/** Keeps the specialist's name and picture visible while their page scrolls. */
export function MiniHeader({ isVisible }: { isVisible: Readonly<SharedValue<boolean>> }) {
  const styles = useStyleSheet(sheet);
  const { animatedStyle, slide, presence } = useSlideAppearanceAnimation({
    offset: MINI_HEADER_HEIGHT,
    enteringPoint: 'above',
    initialState: 'exited',
    useOpacity: false,
  });
  useAnimatedReaction(
    () => isVisible.get(),
    (isVisibleNow, before) => {
      if (isVisibleNow !== (before ?? false)) slide({ reason: isVisibleNow ? 'entering' : 'exiting' });
    },
  );
  // While hidden, it must not be reachable by keyboard or screen reader.
  const [isSeen, setIsSeen] = useState(false);
  useAnimatedReaction(
    () => presence.get() > 0,
    (isSeenNow, before) => {
      if (isSeenNow !== (before ?? false)) scheduleOnRN(setIsSeen, isSeenNow);
    },
  );
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Animated.View style={[styles.header, animatedStyle]}>{isSeen && <Specialist />}</Animated.View>
    </View>
  );
}

function Specialist() {
  const styles = useStyleSheet(sheet);
  const { profile } = useProfileContext();
  const status = useStatusInOrder();
  if (!profile) return null;
  const isBusyWithOrder = status?.type === 'viewingOrder' || status?.type === 'writingZayavka';
  const { avatar, shortName, newRank, reviewsCount } = profile;
  return (
    <>
      <View style={styles.row}>
        <Avatar size="xs" img={avatar ? { uri: avatar } : null} />
        <View style={styles.texts}>
          <DeprecatedTypography size="l" color="g500" semibold numberOfLines={1}>
            {shortName}
          </DeprecatedTypography>
          {isBusyWithOrder ? (
            <OrderProfileStatus />
          ) : (
            <RateAndReviews rank={newRank} reviewsCount={reviewsCount} textSize="s" />
          )}
        </View>
        <ProfileContextMenu />
      </View>
      <Divider />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  // Clips the header while it slides out.
  place: { position: 'absolute', top: 0, width: '100%', overflow: 'hidden' },
  header: { height: MINI_HEADER_HEIGHT, backgroundColor: colors.g100 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces[3],
    paddingHorizontal: grids.containerHorizontalContent,
  },
  texts: { flex: 1 },
}));
