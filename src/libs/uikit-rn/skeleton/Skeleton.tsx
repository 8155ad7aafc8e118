import { type Ref, useEffect, useState } from 'react';
import { type ColorValue, Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useTheme } from '../theme';

const breath = { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } };
const breathTime = 1600;

/**
 * Browsers load no picture that is out of sight, so its skeleton stays, and would have styles computed anew in every frame.
 * What is skipped like this has no size, so it is not for a skeleton that is as large as its children.
 */
const restingUnseen = Platform.OS === 'web' && ({ contentVisibility: 'auto' } as ViewStyle);

const sinceLastBreath = () => performance.now() % breathTime;

/**
 * True from the next breath on: so all skeletons of a screen pulsate together, whenever they were mounted, and those that
 * are gone in a moment cost no animation.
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

/** A placeholder for something that is loading. Its size, corners and colour come from `style`. */
export function Skeleton({ cover = false, style, children, ...props }: SkeletonProps) {
  const { colors } = useTheme();
  const isBreathing = useBreath();
  const { backgroundColor = colors.g200 } = StyleSheet.flatten(style) ?? {};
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

/** A layer of its own, because callers set the opacity of the whole to fade it out. */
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
