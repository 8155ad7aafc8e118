import { type Ref, useEffect, useState } from 'react';
import { type ColorValue, Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useTheme } from '../theme';

const breath = { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } };
const breathTime = 1600;

/**
 * Browsers don't load pictures that are out of sight, so their skeletons stay and would recompute styles in every
 * frame. Skipped content has no size, so don't use this for a skeleton sized by its children.
 */
const restingUnseen = Platform.OS === 'web' && ({ contentVisibility: 'auto' } as ViewStyle);

const sinceLastBreath = () => performance.now() % breathTime;

/**
 * Becomes true at the start of the next pulse. This way all skeletons on a screen pulsate together, whenever they
 * were mounted, and those that disappear quickly need no animation.
 */
function useBreath(): boolean {
  const [isBreathing, setIsBreathing] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsBreathing(true), breathTime - sinceLastBreath());
    return () => clearTimeout(timer);
  }, []);
  return isBreathing;
}

type SkeletonProps = ViewProps & {
  ref?: Ref<View>;
  /** Fills its parent. */
  cover?: boolean;
};

/** A placeholder for loading content. Its size, corners and colour come from `style`. */
export function Skeleton({ cover = false, style, children, ...props }: SkeletonProps) {
  const { colors } = useTheme();
  const isBreathing = useBreath();
  const backgroundColor = StyleSheet.flatten(style)?.backgroundColor ?? colors.g200;
  return (
    <View
      {...props}
      style={[
        styles.block,
        cover && styles.cover,
        style,
        { backgroundColor: isBreathing ? 'transparent' : backgroundColor },
        !children && restingUnseen,
      ]}
    >
      {isBreathing && <Breath color={backgroundColor} />}
      {children}
    </View>
  );
}

/** A separate layer, because callers fade out the whole skeleton by setting its opacity. */
function Breath({ color }: { color: ColorValue }) {
  const [animationDelay] = useState(() => -sinceLastBreath());
  return <Animated.View style={[breathing.background, { backgroundColor: color, animationDelay }]} />;
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  cover: { position: 'absolute', width: '100%', height: '100%' },
});
const breathing = css.create({
  background: {
    position: 'absolute',
    inset: 0,
    animationName: breath,
    animationDuration: breathTime,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
