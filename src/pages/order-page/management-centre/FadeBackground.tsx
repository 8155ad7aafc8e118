import { View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { createStyleSheet, Gradient, useStyleSheet, useTheme } from '@libs/uikit-rn';

const FADE = 96;
/** Under the pill. */
const SOLID = 34;
const top = [0, 0] as const;
const bottom = [0, 100] as const;

type FadeBackgroundProps = {
  /** Of the open card with all that belongs to it. */
  height: Readonly<SharedValue<number>>;
  /** How far the pill has become the card, from 0 to 1. */
  opening: Readonly<SharedValue<number>>;
  /** While there is only the pill. */
  opacity: Readonly<SharedValue<number>>;
};

/** Lets the screen fade out behind the pill, and behind the labels of the open card. */
export function FadeBackground({ height, opening, opacity }: FadeBackgroundProps) {
  const styles = useStyleSheet(sheet);
  const { g100 } = useTheme().colors;
  const shown = useAnimatedStyle(() => ({
    height: FADE + interpolate(opening.get(), [0, 1], [SOLID, height.get()]),
    opacity: interpolate(opening.get(), [0, 1], [opacity.get(), 1]),
  }));
  return (
    <Animated.View style={[styles.background, shown]}>
      <Gradient
        colors={[g100, g100]}
        opacityColors={[0, 1]}
        locations={[0, 100]}
        start={top}
        end={bottom}
        style={styles.fade}
      />
      <View style={styles.solid} />
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  background: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  fade: { height: FADE },
  solid: { flex: 1, backgroundColor: colors.g100 },
}));
