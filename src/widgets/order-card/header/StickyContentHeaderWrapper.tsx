import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type StickyContentHeaderWrapperProps = {
  /** Includes the part behind the content. */
  headerHeight: SharedValue<number>;
  dropdownHeaderBackgroundTranslateY: Readonly<SharedValue<number>>;
  contentBorderRadius: number;
  children: ReactNode;
};

/** Keeps the content's heading directly below a collapsing header. */
export function StickyContentHeaderWrapper({
  headerHeight,
  dropdownHeaderBackgroundTranslateY,
  contentBorderRadius,
  children,
}: StickyContentHeaderWrapperProps) {
  const place = useAnimatedStyle(() => {
    const edge = headerHeight.get() - 2 * contentBorderRadius;
    return { transform: [{ translateY: edge + dropdownHeaderBackgroundTranslateY.get() }] };
  });
  return (
    <Animated.View pointerEvents="box-none" style={[styles.head, place]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ head: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
