import { View } from 'react-native';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { createStyleSheet, Gradient, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { CONTENT_BORDER_RADIUS } from '@widgets/order-card';
import { useOrderScreenContext } from '../stage/orderScreenContext';

const FADE = 96;
const SHORTEST_FADE = 24;
/** The solid part below the pill. */
const SOLID = 34;
const top = [0, 0] as const;
const bottom = [0, 100] as const;

type FadeBackgroundProps = {
  /** The height of the open card, including everything that belongs to it. */
  height: Readonly<SharedValue<number>>;
  /** Its height when it is as small as the pill. */
  minHeight: number;
  gradientOpacity: Readonly<SharedValue<number>>;
};

/** Fades out the screen behind the pill, and behind the labels of the open card. */
export function FadeBackground({ height, minHeight, gradientOpacity }: FadeBackgroundProps) {
  const styles = useStyleSheet(sheet);
  const { g100 } = useTheme().colors;
  const { containerHeight, scrollListTopOffset, scrollOffset } = useOrderScreenContext(
    ({ render }) => render,
  );
  /** The opaque part. It ends behind the pill, and soon reaches the top of a card that opens. */
  const solid = useDerivedValue(() =>
    Math.max(SOLID, Math.min(height.get(), SOLID + 2 * (height.get() - minHeight))),
  );
  /** The space below the screen's header, which must stay dark, including what shows beside the round corners. */
  const room = useDerivedValue(
    () => containerHeight.get() - scrollListTopOffset.get() + scrollOffset.get() - CONTENT_BORDER_RADIUS,
  );
  const background = useAnimatedStyle(() => ({
    height: Math.min(solid.get() + FADE, room.get()),
    opacity: gradientOpacity.get(),
  }));
  const fade = useAnimatedStyle(() => ({ height: clamp(room.get() - solid.get(), SHORTEST_FADE, FADE) }));
  return (
    <Animated.View style={[styles.background, background]}>
      <Animated.View style={fade}>
        <Gradient
          colors={[g100, g100]}
          opacityColors={[0, 1]}
          locations={[0, 100]}
          start={top}
          end={bottom}
          style={styles.fill}
        />
      </Animated.View>
      <View style={[styles.fill, styles.solid]} />
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  background: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  fill: { flex: 1 },
  solid: { backgroundColor: colors.g100 },
}));
