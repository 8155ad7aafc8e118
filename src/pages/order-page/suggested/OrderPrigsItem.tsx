import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { CurvedTransition, FadeIn } from 'react-native-reanimated';
import { OrderProfileStatusIcon } from '@entities/order';
import { OrderPrigsCard } from './OrderPrigsCard';

type OrderPrigsItemProps = {
  profileId: string;
  onItemClick: (item: { profileId: string }, fromSection: string) => void;
  fromSection: string;
  withoutAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
};

const appearing = FadeIn.duration(300);
const changingPlaces = CurvedTransition.duration(300);

/** A suitable specialist. If they move up the list, their row is animated there. */
export const OrderPrigsItem = memo(function OrderPrigsItem({
  profileId,
  onItemClick,
  fromSection,
  withoutAnimation = false,
  style,
}: OrderPrigsItemProps) {
  return (
    <Animated.View
      entering={withoutAnimation ? undefined : appearing}
      layout={withoutAnimation ? undefined : changingPlaces}
      style={style}
    >
      <Pressable role="link" onPress={() => onItemClick({ profileId }, fromSection)}>
        <OrderPrigsCard profileId={profileId} IconComponent={OrderProfileStatusIcon} style={styles.card} />
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ card: { marginBottom: 24 } });
