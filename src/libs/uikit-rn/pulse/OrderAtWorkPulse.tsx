import { View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useIsDrawn } from '@core/hooks';
import { createStyleSheet, useStyleSheet } from '../theme';

type OrderAtWorkPulseProps = {
  width: number;
  height: number;
  /** While false, the ring is still. The next pulse starts from there. */
  enabled?: boolean;
};

/** A pulsating dot that shows that somebody is working on the order. */
export function OrderAtWorkPulse({ width, height, enabled = false }: OrderAtWorkPulseProps) {
  const styles = useStyleSheet(sheet);
  const isMoving = useIsDrawn() && enabled;
  return (
    <View aria-hidden style={[styles.box, { width, height }]}>
      {isMoving ? <MovingRing /> : <View style={[styles.disc, styles.ring]} />}
      <View style={[styles.disc, styles.dot]} />
    </View>
  );
}

function MovingRing() {
  const styles = useStyleSheet(sheet);
  const animationName = useReducedMotion() ? breath : wave;
  return <Animated.View style={[styles.disc, styles.ring, moving.ring, { animationName }]} />;
}

const restingOpacity = 0.3;
/** The ring expands and disappears, and the next one emerges from behind the dot. */
const wave = {
  '0%': { opacity: restingOpacity, transform: [{ scale: 1 }] },
  '40%': { opacity: 0, transform: [{ scale: 1.33 }] },
  '41%': { opacity: 0, transform: [{ scale: 0.5 }] },
  '100%': { opacity: restingOpacity, transform: [{ scale: 1 }] },
};
const breath = {
  '0%': { opacity: restingOpacity },
  '50%': { opacity: 0 },
  '100%': { opacity: restingOpacity },
};

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  box: { alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 1000, backgroundColor: colors.g300 },
  ring: { position: 'absolute', width: '75%', height: '75%', opacity: restingOpacity },
  dot: { width: '45%', height: '45%' },
}));
const moving = css.create({
  ring: {
    animationDuration: 1600,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-out',
  },
});
