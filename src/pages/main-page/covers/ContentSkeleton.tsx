import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, Skeleton, useStyleSheet, Waiting } from '@libs/uikit-rn';
import { MARGIN_ORDER_CARD } from '@widgets/order-card';

/** Resembles the blocks at the top of a typical main screen. */
export const ContentSkeleton = memo(function ContentSkeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  return (
    <Waiting style={[styles.content, style]}>
      <Skeleton style={styles.order} />
      <Skeleton style={styles.title} />
      <View style={styles.services}>
        <Skeleton style={styles.service} />
        <Skeleton style={styles.service} />
        <Skeleton style={styles.service} />
      </View>
      <View style={styles.halves}>
        <Skeleton style={styles.half} />
        <Skeleton style={styles.half} />
      </View>
      <Skeleton style={styles.full} />
    </Waiting>
  );
});

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  content: { paddingVertical: spaces[5], paddingHorizontal: spaces[6] },
  order: {
    height: 175,
    marginTop: MARGIN_ORDER_CARD,
    marginHorizontal: -spaces[2],
    marginBottom: spaces[10],
    borderRadius: radii.xl,
  },
  title: { width: 240, height: 32, marginBottom: spaces[5], borderRadius: radii.s },
  services: { flexDirection: 'row', marginBottom: spaces[10] },
  service: { width: 136, height: 182, flexShrink: 0, marginRight: spaces[3], borderRadius: radii.m },
  halves: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: '4%' },
  half: { width: '48%', height: 154, borderRadius: radii.m },
  full: { height: 156, marginRight: spaces[3], borderRadius: radii.m },
}));
