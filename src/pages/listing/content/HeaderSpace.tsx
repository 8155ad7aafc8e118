import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CONTENT_BORDER_RADIUS } from '@widgets/order-card';

/** How much of the header is behind the content. */
export const HIDDEN_HEADER = 2 * CONTENT_BORDER_RADIUS;

type HeaderSpaceProps = {
  headerHeight: Readonly<SharedValue<number>>;
  /** The height of anything else below the header. */
  more?: number;
};

/** Keeps the start of the content below the header, which is on top of it. */
export function HeaderSpace({ headerHeight, more = 0 }: HeaderSpaceProps) {
  const height = useAnimatedStyle(() => ({ height: Math.max(headerHeight.get() - HIDDEN_HEADER, 0) + more }));
  return <Animated.View style={height} />;
}
