import { View } from 'react-native';
import { createStyleSheet, Divider, Skeleton, useStyleSheet, Waiting } from '@libs/uikit-rn';

/** Darker than other skeletons, because the surrounding white area is on a grey background. */
const SKELETON_COLOR = '#E9E9EE';

export function ListingSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <Waiting testID="listing-skeleton" style={styles.cards}>
      <View style={styles.card}>
        <View style={styles.chips}>
          <Skeleton style={styles.chip} />
          <View style={styles.line} />
          <Skeleton style={styles.chip} />
          <Skeleton style={styles.chip} />
          <Skeleton style={styles.chip} />
        </View>
        <Divider />
        <ProfileListingSkeleton />
      </View>
      {[1, 2].map((card) => (
        <View key={card} style={styles.card}>
          <ProfileListingSkeleton />
        </View>
      ))}
    </Waiting>
  );
}

/** Shown until a specialist's card has loaded. */
export function ProfileListingSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.profile}>
      <View style={styles.head}>
        <Skeleton style={styles.avatar} />
        <View style={styles.texts}>
          <Skeleton style={styles.name} />
          <Skeleton style={styles.status} />
          <View style={styles.badges}>
            <Skeleton style={styles.badge} />
            <Skeleton style={styles.badge} />
          </View>
        </View>
      </View>
      <Skeleton style={styles.block} />
      <Divider />
      <Skeleton style={styles.block} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => {
  const bar = { backgroundColor: SKELETON_COLOR, borderRadius: radii.s };
  return {
    cards: { flexGrow: 1, gap: spaces[1], backgroundColor: colors.g200 },
    card: {
      borderRadius: radii.xxl,
      borderCurve: 'continuous',
      backgroundColor: colors.g100,
      overflow: 'hidden',
    },
    chips: { flexDirection: 'row', gap: spaces[2], padding: spaces[4] },
    chip: { ...bar, width: 86, height: 32 },
    line: { width: 1, backgroundColor: colors.g200 },
    profile: { gap: spaces[4], paddingVertical: spaces[6], paddingHorizontal: grids.containerHorizontalText },
    head: { flexDirection: 'row', gap: spaces[5] },
    avatar: { ...bar, width: 60, height: 80, borderRadius: radii.m },
    texts: { justifyContent: 'space-between' },
    name: { ...bar, width: 201, height: 24 },
    status: { ...bar, width: 64, height: 22 },
    badges: { flexDirection: 'row', gap: spaces[2] },
    badge: { ...bar, width: 64, height: 24 },
    block: { ...bar, height: 44 },
  };
});
