import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Gradient } from '../gradient/Gradient';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';

const downwards = { start: [0, 0], end: [0, 100] } as const;

/** Fills its parent with a gradient that gets darker towards the bottom. */
export function Darkening() {
  const { g500 } = useTheme().colors;
  return (
    <Gradient
      style={StyleSheet.absoluteFill}
      {...downwards}
      colors={[g500, g500]}
      locations={[0, 100]}
      opacityColors={[0, 1]}
    />
  );
}

/** Darkens the picture behind the footer to keep its texts readable. Longer texts need a darker background. */
export function FooterBackground({ isExtended }: { isExtended: boolean }) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const height = 0.36 * useWindowDimensions().height;
  return (
    <View style={styles.background}>
      <Gradient
        style={[styles.gradient, { height }]}
        {...downwards}
        colors={[g500, g500, g500]}
        locations={[0, 80, 100]}
        opacityColors={[0, 0.7, 1]}
      />
      <Animated.View style={[fading.second, { height }, isExtended && fading.shown]}>
        <Darkening />
      </Animated.View>
      <View style={styles.below} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  background: { position: 'absolute', bottom: 0, width: '100%', height: '100%', pointerEvents: 'none' },
  gradient: { position: 'absolute', bottom: 0, width: '100%' },
  /** Continues below the footer, behind the system's bar. */
  below: {
    position: 'absolute',
    top: '100%',
    marginTop: -1,
    width: '100%',
    height: 100,
    backgroundColor: colors.g500,
  },
}));
const fading = css.create({
  second: {
    position: 'absolute',
    bottom: 0,
    width: '105%',
    opacity: 0,
    transitionProperty: 'opacity',
    transitionDuration: 500,
  },
  shown: { opacity: 1 },
});
