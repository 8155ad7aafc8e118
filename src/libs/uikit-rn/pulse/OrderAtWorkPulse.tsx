import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { TOKENS } from '../tokens';

type OrderAtWorkPulseProps = {
  width: number;
  height: number;
  /** Off is at rest: the next pulse begins from there. */
  enabled?: boolean;
};

/** A beacon: someone is looking after the order. */
export function OrderAtWorkPulse({ width, height, enabled = false }: OrderAtWorkPulseProps) {
  const animationName = useReducedMotion() ? breath : wave;
  return (
    <View aria-hidden style={[styles.box, { width, height }]}>
      <Animated.View style={[moving.ring, enabled && { animationName }]} />
      <View style={styles.dot} />
    </View>
  );
}

const restingOpacity = 0.3;
/** The ring runs off to the edge, and the next one grows out from behind the dot. */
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

const disc = { borderRadius: 1000, backgroundColor: TOKENS.colors.g300 };
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  dot: { ...disc, width: '45%', height: '45%' },
});
const moving = css.create({
  ring: {
    ...disc,
    position: 'absolute',
    width: '75%',
    height: '75%',
    opacity: restingOpacity,
    animationDuration: 1600,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-out',
  },
});
